import { useScreenNavigation } from '@tolvar/common-kit';
import { translate } from '@tolvar/common-kit/translation';
import { Button, RadioButton, RadioButtonErrorMessage, Typography } from '@tolvar/design-system';
import { type ReactNode, useState } from 'react';
import { ChoicePage } from '../components/ChoicePage';
import { ScrollingScreen } from '../components/ScrollingScreen';
import { WhyWeAsk } from '../components/WhyWeAsk';
import { LOCALES } from '../locales/keys';
import { IdVerificationRoute } from '../model/routes';
import { IdVerificationState } from '../state/IdVerificationState';

const texts = LOCALES.quebecInformation;
const TEST_ID = 'quebec-information';

const ANSWERS = [
  { name: 'yes', value: true },
  { name: 'no', value: false },
] as const;

/** Clients who live in Quebec give no selfie. */
export function QuebecInformationScreen({ header }: { header: ReactNode }) {
  const { goOn } = useScreenNavigation();
  const [answer, setAnswer] = useState<boolean>();
  const [hasError, setHasError] = useState(false);

  const submit = () => {
    if (answer === undefined) return setHasError(true);
    IdVerificationState.setIsQuebecResident(answer);
    goOn(answer ? IdVerificationRoute.ReviewAndSubmit : IdVerificationRoute.FaceId);
  };

  return (
    <ScrollingScreen header={header}>
      <ChoicePage
        testID={TEST_ID}
        footer={
          <Button
            title={translate(texts.next)}
            onPress={submit}
            testID={`${TEST_ID}-submit-button`}
          />
        }
      >
        <Typography variant="DisplayS" role="heading">
          {translate(texts.title)}
        </Typography>
        <Typography>{translate(texts.description)}</Typography>
        <WhyWeAsk
          title={translate(texts.whyWeAsk.title)}
          description={translate(texts.whyWeAsk.description)}
          buttonLabel={translate(texts.whyWeAsk.buttonLabel)}
          testID={`${TEST_ID}-why-we-ask-button`}
        />
        {ANSWERS.map(({ name, value }) => (
          <RadioButton
            key={name}
            label={translate(texts[name])}
            isActive={answer === value}
            hasError={hasError}
            onPress={() => {
              setAnswer(value);
              setHasError(false);
            }}
            testID={`${TEST_ID}-radio-button-${name}`}
          />
        ))}
        {hasError && (
          <RadioButtonErrorMessage
            label={translate(texts.emptyError)}
            textSize="small"
            testID={`${TEST_ID}-error-message`}
          />
        )}
      </ChoicePage>
    </ScrollingScreen>
  );
}
