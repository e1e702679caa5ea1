export { getDocumentsFolder, readPicture, removePicture, savePicture } from './pictureFiles';
