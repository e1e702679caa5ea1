import { Box } from '@tolvar/common-kit';
import { FormError, type FormRule, useTextField } from '@tolvar/common-kit/forms';
import { OaaFormBox } from '../../frame';
import { QuestionSubTitle } from '../../info';
import { t } from '../../locales/keys';
import { AccountDetailsFormFieldNames } from '../state/form';
import { CheckBoxGroupField } from './CheckBoxGroupField';
import { baseLocale, purposes } from './purposes';
import { type PurposeValues, useAccountUsagePurposeScreen } from './useAccountUsagePurposeScreen';

export const ACCOUNT_PURPOSE_SCREEN_ID = {
  SUB_TITLE: 'oaa-account-usage-purpose-screen-sub-title',
  CHECKBOX: 'oaa-account-usage-purpose-screen-checkbox',
} as const;

const name = AccountDetailsFormFieldNames.PurposesOfAccount;

const validationSchema: FormRule<PurposeValues>[] = [
  {
    field: name,
    test: ({ accountDetails }) => accountDetails.purposesOfAccount.length > 0,
    message: baseLocale.requiredError,
  },
];

/** Asks what the new account is for. */
export function AccountUsagePurposeScreen() {
  const { goNext, accountName, initialValues } = useAccountUsagePurposeScreen();
  return (
    <OaaFormBox
      initialValues={initialValues}
      validationSchema={validationSchema}
      header={t(baseLocale.header)}
      title={t(baseLocale.title, { accountName })}
      subTitle={
        <QuestionSubTitle texts={baseLocale} testID={ACCOUNT_PURPOSE_SCREEN_ID.SUB_TITLE} />
      }
      onSubmit={goNext}
    >
      <Form />
    </OaaFormBox>
  );
}

function Form() {
  const { touched, error } = useTextField(name).state;
  return (
    <>
      <Box gap={20}>
        {purposes.map(([label, purpose]) => (
          <CheckBoxGroupField
            key={purpose}
            name={name}
            value={purpose}
            label={t(label)}
            testID={`${ACCOUNT_PURPOSE_SCREEN_ID.CHECKBOX}_${purpose.toLowerCase()}`}
          />
        ))}
      </Box>
      <FormError fieldName={name}>{touched ? error : undefined}</FormError>
    </>
  );
}
