import { FieldErrorContainer } from '@tolvar/common-kit/forms';
import { findCountry, parsePhone } from '@tolvar/common-kit/phone-numbers';
import { PhoneInput, type PhoneInputProps } from '@tolvar/design-system';
import { t } from '../../locales/keys';
import {
  joinPhoneData,
  normalizeCountryItem,
  normalizeCountryValue,
  splitPhoneData,
} from '../model/phoneData';
import { TEXTS } from '../model/texts';
import { getNextKey, useSignUpField } from './useSignUpField';

const NORTH_AMERICA = ['ca', 'us'];
const DIGITS_ONLY = Array.from({ length: 30 }, () => /\d/);

type PhoneNumberFieldProps = Omit<PhoneInputProps, 'value' | 'onChangeText' | 'phoneInputProps'> & {
  fieldName: string;
  label: string;
  onNext?: () => void;
  autoFocus?: boolean;
};

/** A number with its country, held as one text. */
export function PhoneNumberField({
  fieldName,
  label,
  onNext,
  autoFocus,
  ...props
}: PhoneNumberFieldProps) {
  const { value, onChange, onBlur, message } = useSignUpField(fieldName);
  const nextKey = getNextKey(onNext);
  const { countryId, phoneCode, phoneNumber } = splitPhoneData(value);
  const country = normalizeCountryValue(countryId);
  return (
    <FieldErrorContainer hasError={!!message} fieldName={fieldName}>
      <PhoneInput
        {...props}
        mask={NORTH_AMERICA.includes(country) ? undefined : DIGITS_ONLY}
        value={phoneNumber}
        onChangeText={(text) => onChange(joinPhoneData(countryId, phoneCode, text))}
        onForeignNumber={(international) => {
          const number = parsePhone(international);
          const foreignCountry = number && findCountry(number);
          if (!foreignCountry) return false;
          onChange(joinPhoneData(foreignCountry, number.countryCallingCode, number.nationalNumber));
          return true;
        }}
        selectedCountryId={country}
        priorityCountries={NORTH_AMERICA}
        onCountrySelection={(chosen) => {
          const { id, phoneCode: code } = normalizeCountryItem(chosen);
          onChange(joinPhoneData(id, code, phoneNumber));
        }}
        dialogTitle={t(TEXTS.common.dialogTitle)}
        searchInputHintText={t(TEXTS.common.hintSearch)}
        emptyMessage={t(TEXTS.common.noCountry)}
        emptyIconName=""
        phoneInputProps={{
          ...nextKey,
          label,
          error: message,
          autoFocus,
          autoComplete: 'tel',
          textContentType: 'telephoneNumber',
          onBlur,
        }}
      />
    </FieldErrorContainer>
  );
}
