import { useState } from 'react';
import {
  DateOfBirthPickerGroupedField,
  type DateOfBirthPickerGroupedFieldProps,
} from '../components/date-of-birth/DateOfBirthPickerGroupedField';
import { GroupedInputField } from '../components/grouped-input/GroupedInputField';
import { Sample } from './Sample';

const inputsProperties = {
  day: { hintText: 'DD' },
  month: { hintText: 'Month' },
  year: { hintText: 'YYYY' },
};
const initialValues = {
  day: { initialValue: '07' },
  month: { initialValue: '05' },
  year: { initialValue: '1980' },
};

const DATES: DateOfBirthPickerGroupedFieldProps[] = [
  { label: 'Months in a menu', inputsProperties, helpText: 'Help' },
  { label: 'Months in a dialog', inputsProperties, monthComponent: 'picker' },
  { label: 'Error', inputsProperties: { year: { hasError: true } }, error: 'Too young.' },
  { label: 'Read-only', inputsProperties: initialValues, isReadOnly: true },
  { label: 'Disabled', inputsProperties: initialValues, isDisabled: true },
];

export function GroupedInputPage() {
  const [date, setDate] = useState<string>();
  return (
    <>
      {DATES.map((state, index) => (
        <Sample key={state.label} label={`Date of birth: ${date ?? 'none'}`}>
          <DateOfBirthPickerGroupedField
            testID={`date-${index}`}
            errorMessages={{
              day: { required: 'Enter a day.', invalidDay: 'There is no such day.' },
              month: { required: 'Choose a month.' },
              year: { required: 'Enter a year.', invalid: 'Enter a past year.' },
            }}
            onChange={setDate}
            {...state}
          />
        </Sample>
      ))}
      <Sample label="Inputs in a row">
        <GroupedInputField
          testID="group"
          label="Postal code"
          helpText="Help"
          inputsProperties={[{ hintText: 'K1A' }, { hintText: '0B1', hasError: true }]}
        />
      </Sample>
    </>
  );
}
