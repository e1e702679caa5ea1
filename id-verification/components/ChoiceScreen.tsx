import type { TextKey } from '@tolvar/common-kit/translation';
import { Button, RadioButton, RadioButtonErrorMessage, Typography } from '@tolvar/design-system';
import { type ReactNode, useState } from 'react';
import { t } from '../locales/keys';
import { PageContent } from './PageContent';
import { ScrollingScreen } from './ScrollingScreen';

type Props<Value> = {
  header: ReactNode;
  title: TextKey;
  emptyError: TextKey;
  button: TextKey;
  /** Between the question and its answers. */
  introduction?: ReactNode;
  options: readonly { value: Value; name: string; label: TextKey }[];
  onSubmit: (value: Value) => void;
  testID: string;
};

/** A question with a few answers, one of which has to be chosen. */
export function ChoiceScreen<Value>({
  header,
  title,
  emptyError,
  button,
  introduction,
  options,
  onSubmit,
  testID,
}: Props<Value>) {
  const [chosen, setChosen] = useState<string>();
  const [hasError, setHasError] = useState(false);
  const submit = () => {
    const option = options.find(({ name }) => name === chosen);
    if (option) onSubmit(option.value);
    else setHasError(true);
  };
  return (
    <ScrollingScreen header={header}>
      <PageContent
        testID={testID}
        footer={<Button title={t(button)} onPress={submit} testID={`${testID}-submit-button`} />}
      >
        <Typography variant="DisplayS" role="heading">
          {t(title)}
        </Typography>
        {introduction}
        {options.map(({ name, label }) => (
          <RadioButton
            key={name}
            label={t(label)}
            isActive={name === chosen}
            hasError={hasError}
            onPress={() => {
              setChosen(name);
              setHasError(false);
            }}
            testID={`${testID}-radio-button-${name}`}
          />
        ))}
        {hasError && (
          <RadioButtonErrorMessage
            label={t(emptyError)}
            textSize="small"
            testID={`${testID}-error-message`}
          />
        )}
      </PageContent>
    </ScrollingScreen>
  );
}
