export { getPicturesFolder, readPicture, removePicture, savePicture } from './pictureFiles';
