import { Typography } from '@tolvar/design-system';
import { WhyWeAsk } from '../components/WhyWeAsk';
import { useAnalytics } from '../hooks/useAnalytics';
import { faceIdLottie, faceIdLottieDark } from '../illustrations/animations';
import { LOCALES, t } from '../locales/keys';
import { GAIDVerificationScreenNames } from '../model/routes';
import { IdVerificationState } from '../state/IdVerificationState';
import { CapturePanel } from './CapturePanel';
import { Consent } from './Consent';
import { toDo } from './Instructions';
import { useCapture } from './useCapture';
import { useConsents } from './useConsents';

const texts = LOCALES.faceId;
const TEST_ID = 'face-id-component';

const terms = {
  ...texts.termsAndConditions,
  description: texts.termsAndConditions.description1,
  button: texts.whyWeAsk.buttonLabel,
};

export function FaceId({ onSubmit }: { onSubmit: () => void }) {
  const capture = useCapture('face', ({ signature = '' }) => {
    IdVerificationState.setFaceIdSignature(signature);
    onSubmit();
  });
  const { consentTo, ifAllGiven } = useConsents(['terms']);
  const { logView } = useAnalytics();
  return (
    <CapturePanel
      capture={capture}
      title={t(texts.title)}
      introduction={
        <>
          <Typography>{t(texts.description)}</Typography>
          <WhyWeAsk
            title={t(texts.whyWeAsk.title)}
            description={t(texts.whyWeAsk.description)}
            buttonLabel={t(texts.whyWeAsk.buttonLabel)}
            onOpen={() => logView(GAIDVerificationScreenNames.FaceIdWhyWeAsk)}
            testID={`${TEST_ID}-why-we-ask`}
          />
        </>
      }
      sourceLight={faceIdLottie}
      sourceDark={faceIdLottieDark}
      instructions={toDo(
        texts.instruction1,
        texts.instruction2,
        texts.instruction3,
        texts.instruction4,
        texts.instruction5,
      )}
      consents={
        <Consent
          {...consentTo('terms')}
          texts={{ text: terms.text, error: texts.error }}
          terms={terms}
          onOpenTerms={() => logView(GAIDVerificationScreenNames.FaceIdTermsAndConditions)}
          testID={`${TEST_ID}-terms-conditions`}
        />
      }
      buttonLabel={t(texts.buttonLabel)}
      onPress={() => ifAllGiven(capture.start)}
      testID={TEST_ID}
    />
  );
}
