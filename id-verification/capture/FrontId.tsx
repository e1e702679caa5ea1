import type { CapturedPicture } from '@tolvar/platform/identity-capture';
import { DocumentsTypes } from '../documents/documentsTypes';
import { useAnalytics } from '../hooks/useAnalytics';
import { frontIdLottie, frontIdLottieDark } from '../illustrations/animations';
import { LOCALES, t } from '../locales/keys';
import { GAIDVerificationScreenNames } from '../model/routes';
import { IdVerificationState } from '../state/IdVerificationState';
import { CapturePanel } from './CapturePanel';
import { Consent } from './Consent';
import { type Instruction, toDo } from './Instructions';
import { useCapture } from './useCapture';
import { useConsents } from './useConsents';

export type DocumentCaptureProps = {
  /** What the chosen document is called. */
  document: string;
  onSubmit: (picture: CapturedPicture) => void;
};

const texts = LOCALES.frontId;
const TEST_ID = 'front-id-component';

function getInstructions(): Instruction[] {
  const ofAll = toDo(texts.instruction1, texts.instruction2, texts.instruction3);
  if (IdVerificationState.selectedPhotoId !== DocumentsTypes.DRIVER_LICENSES) return ofAll;
  return [
    ...toDo(texts.instructionDriverLicence1),
    ...ofAll,
    { icon: 'clear', description: t(texts.instructionDriverLicence4) },
  ];
}

export function FrontId({ document, onSubmit }: DocumentCaptureProps) {
  const capture = useCapture('front', onSubmit);
  const { consentTo, ifAllGiven } = useConsents(['terms']);
  const { logView } = useAnalytics();
  return (
    <CapturePanel
      capture={capture}
      title={`${t(texts.title)} ${document}`}
      subtitle={t(texts.subtitle)}
      sourceLight={frontIdLottie}
      sourceDark={frontIdLottieDark}
      instructions={getInstructions()}
      consents={
        <Consent
          {...consentTo('terms')}
          texts={{ text: texts.termsAndConditions.text, error: texts.error }}
          terms={texts.termsAndConditions}
          onOpenTerms={() => logView(GAIDVerificationScreenNames.FrontIdTermsAndConditions)}
          testID={`${TEST_ID}-terms-conditions`}
        />
      }
      buttonLabel={t(texts.buttonLabel)}
      onPress={() => ifAllGiven(capture.start)}
      testID={TEST_ID}
    />
  );
}
