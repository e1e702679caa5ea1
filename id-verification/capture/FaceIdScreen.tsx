import { IS_IOS, useScreenNavigation } from '@tolvar/common-kit';
import type { ReactNode } from 'react';
import { useCaptureSuccess } from '../hooks/useCaptureSuccess';
import { LOCALES, t } from '../locales/keys';
import { IdVerificationRoute } from '../model/routes';
import { CaptureScreen } from './CaptureScreen';
import { FaceId } from './FaceId';

const texts = LOCALES.captureSuccess;

export function FaceIdScreen({ header }: { header: ReactNode }) {
  const { goOn } = useScreenNavigation();
  const { isCaptureSuccess, handleCaptureSuccessTimeout } = useCaptureSuccess();
  const submit = () => goOn(IdVerificationRoute.ReviewAndSubmit);
  return (
    <CaptureScreen
      header={header}
      success={
        isCaptureSuccess && t(texts.capturedPhotoPageMessage, { capturedID: t(texts.selfie) })
      }
    >
      <FaceId onSubmit={() => (IS_IOS ? submit() : handleCaptureSuccessTimeout(submit))} />
    </CaptureScreen>
  );
}
