import { DocumentsTypes, Pictures } from '../documents/documentsTypes';
import { useIdVerificationContext } from '../IdVerificationProvider';
import { IdVerificationState } from '../state/IdVerificationState';

/** Reads the pictures that this verification needs; the others are empty. */
export function useImageStorage() {
  const { idVerificationStorage: storage } = useIdVerificationContext();
  const fetchImages = async () => {
    const { selectedPhotoId, isQuebecResident } = IdVerificationState;
    const isPassport = selectedPhotoId === DocumentsTypes.PASSPORT;
    const [front, back, photoPage, faceId] = await Promise.all([
      isPassport ? '' : orEmpty(storage.getFrontId()),
      isPassport ? '' : orEmpty(storage.getBackId()),
      isPassport ? orEmpty(storage.getPassport()) : '',
      isQuebecResident ? '' : orEmpty(storage.getFaceId()),
    ]);
    const sides = {
      [Pictures.FRONT]: front,
      [Pictures.BACK]: back,
      [Pictures.PHOTO_PAGE]: photoPage,
    };
    return { faceId, getImageByPicture: (side: Pictures) => sides[side] };
  };
  return { fetchImages };
}

/** The firm refuses an empty picture, so an unreadable one counts as a failed upload. */
const orEmpty = (picture: Promise<string>) => picture.catch(() => '');
