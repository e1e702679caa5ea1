import { IS_IOS, useScreenNavigation } from '@tolvar/common-kit';
import { translate } from '@tolvar/common-kit/translation';
import type { ReactNode } from 'react';
import { useCaptureSuccess } from '../hooks/useCaptureSuccess';
import { LOCALES } from '../locales/keys';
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
        isCaptureSuccess &&
        translate(texts.capturedPhotoPageMessage, { capturedID: translate(texts.selfie) })
      }
    >
      <FaceId onSubmit={() => (IS_IOS ? submit() : handleCaptureSuccessTimeout(submit))} />
    </CaptureScreen>
  );
}
