export { DOCUMENTS_FOLDER, readPicture, removePicture, savePicture } from './pictureFiles';
