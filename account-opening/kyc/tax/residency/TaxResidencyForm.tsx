import { Box } from '@tolvar/common-kit';
import { FormError, useTextField } from '@tolvar/common-kit/forms';
import { RadioButtonGroupField } from '../../../fields';
import { LOCALES, t } from '../../../locales/keys';

/** The two answers to the question above them. */
export function TaxResidencyForm({ name, testID }: { name: string; testID: string }) {
  const { state } = useTextField(name);
  return (
    <Box>
      <RadioButtonGroupField
        name={name}
        options={[
          { title: t(LOCALES.common.yes), value: true },
          { title: t(LOCALES.common.no), value: false },
        ]}
        testID={testID}
      />
      <FormError fieldName={name}>{state.error}</FormError>
    </Box>
  );
}
