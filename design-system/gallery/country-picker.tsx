import { useState } from 'react';
import { CountryPicker, type CountryPickerProps } from '../components/country-picker/CountryPicker';
import { PhoneInput, type PhoneInputProps } from '../components/phone-input/PhoneInput';
import { Sample } from './Sample';

const COUNTRIES: Partial<CountryPickerProps>[] = [
  { label: 'Country', helpText: 'Help' },
  { label: 'Error', error: 'Choose a country.', showErrorIcon: true },
  { label: 'Read-only', isReadOnly: true },
  { label: 'Disabled', isDisabled: true },
];

const PHONES: Partial<PhoneInputProps>[] = [
  { phoneInputProps: { label: 'Phone', helpText: 'Help' } },
  { phoneInputProps: { label: 'Error', error: 'Too short.' } },
  { phoneInputProps: { label: 'Read-only' }, isReadOnly: true },
  { phoneInputProps: { label: 'Disabled' }, isDisabled: true },
];

const dialog = {
  priorityCountries: ['ca', 'us'],
  dialogTitle: 'Countries',
  searchInputHintText: 'Search',
  emptyMessage: 'Nothing found',
};

export function CountryPickerPage() {
  const [country, setCountry] = useState<string>();
  const [number, setNumber] = useState('');
  return (
    <>
      {COUNTRIES.map((state, index) => (
        <Sample key={state.label} label="Country picker">
          <CountryPicker
            testID={`country-${index}`}
            hintText="Choose one"
            value={country}
            onChange={setCountry}
            {...dialog}
            {...state}
          />
        </Sample>
      ))}
      {PHONES.map((state, index) => (
        <Sample key={state.phoneInputProps?.label} label="Phone input">
          <PhoneInput
            testID={`phone-${index}`}
            value={number}
            onChangeText={setNumber}
            selectedCountryId={country}
            onCountrySelection={({ id }) => setCountry(id)}
            {...dialog}
            {...state}
          />
        </Sample>
      ))}
    </>
  );
}
