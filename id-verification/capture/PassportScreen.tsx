import type { ReactNode } from 'react';
import { DocumentsTypes, Pictures } from '../documents/documentsTypes';
import { useCaptureSuccess } from '../hooks/useCaptureSuccess';
import { useIdVerificationContext } from '../IdVerificationProvider';
import { LOCALES, t } from '../locales/keys';
import { uploadPicture } from '../state/uploadPicture';
import { CaptureScreen } from './CaptureScreen';
import { Passport } from './Passport';
import { useAfterDocument } from './useAfterDocument';

type Props = { header: ReactNode; skipSelfiesRequirements: boolean };

const type = DocumentsTypes.PASSPORT;

export function PassportScreen({ header, skipSelfiesRequirements }: Props) {
  const { idVerificationService } = useIdVerificationContext();
  const { isCaptureSuccess, handleCaptureSuccessTimeout } = useCaptureSuccess();
  const { isChecking, checkRequirements } = useAfterDocument({ skipSelfiesRequirements });
  const capturedID = t(LOCALES.documentLabel[type]);
  return (
    <CaptureScreen
      header={header}
      success={
        isCaptureSuccess && t(LOCALES.captureSuccess.capturedPhotoPageMessage, { capturedID })
      }
      isChecking={isChecking}
    >
      <Passport
        document={capturedID}
        onSubmit={({ base64, signature }) => {
          const picture = Pictures.PHOTO_PAGE;
          uploadPicture(idVerificationService, { type, picture, base64, signature });
          handleCaptureSuccessTimeout(checkRequirements);
        }}
      />
    </CaptureScreen>
  );
}
