import { type InputProps, Typography } from '@tolvar/design-system';
import { type ComponentProps, type Ref, useImperativeHandle } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { LOCALES, t } from '../../../locales/keys';
import type { FieldValidationResult } from '../../../model/fieldValidation';
import { DateOfBirthInput } from '../birth-date/DateOfBirthInput';
import { MIN_AGE } from '../birth-date/dateOfBirthErrors';
import { NameInput } from '../name/NameInput';
import {
  type SpouseInformationOptions,
  useSpouseInformationFields,
} from './useSpouseInformationFields';

export type SpouseInformationHandle = { validateFields: () => FieldValidationResult };

type Props = SpouseInformationOptions & {
  ref?: Ref<SpouseInformationHandle>;
  /** Empty where the screen has its own. */
  title?: string;
  description?: string;
  showSpouseMiddleName?: boolean;
  inputsProps?: {
    name?: ComponentProps<typeof NameInput>['inputsProps'];
    dateOfBirth?: Pick<ComponentProps<typeof DateOfBirthInput>, 'label' | 'subLabel'>;
  };
  onFocus?: InputProps['onFocus'];
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

/** Name and date of birth of a client's spouse. */
export function SpouseInformationInput({
  ref,
  title = t(LOCALES.personal.marital.spouseTitle),
  description = t(LOCALES.personal.marital.spouseDescription),
  showSpouseMiddleName = false,
  inputsProps,
  onFocus,
  style,
  testID = 'spouse-information',
  ...options
}: Props) {
  const spouse = useSpouseInformationFields(options);
  const { firstName, middleName, lastName, dateOfBirth } = spouse.spouseValues;
  useImperativeHandle(ref, () => ({ validateFields: spouse.validateFields }));
  return (
    <View style={style}>
      {!!title && (
        <Typography variant="Cta1" role="heading">
          {title}
        </Typography>
      )}
      {!!description && (
        <Typography style={{ marginTop: 4, marginBottom: 24 }}>{description}</Typography>
      )}
      <NameInput
        ref={spouse.nameRef}
        values={{ firstName, middleName, lastName }}
        onChange={spouse.handleChangeName}
        customErrors={spouse.nameErrorsMapping}
        hideMiddleName={!showSpouseMiddleName}
        isSomebodyElse
        inputsProps={inputsProps?.name}
        testingIDs={{
          firstName: `${testID}-input-first-name`,
          middleName: `${testID}-input-middle-name`,
          lastName: `${testID}-input-last-name`,
        }}
        onFocus={onFocus}
      />
      <DateOfBirthInput
        ref={spouse.dateOfBirthRef}
        {...inputsProps?.dateOfBirth}
        value={dateOfBirth}
        onChange={spouse.handleChangeDateOfBirth}
        customErrors={spouse.dateOfBirthErrorsMapping}
        minAge={MIN_AGE}
        showAgeOfMajorityInlineError
        onFocus={onFocus}
        testID={`${testID}-date-of-birth`}
      />
    </View>
  );
}
