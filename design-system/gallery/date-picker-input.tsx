import {
  DatePickerInput,
  type DatePickerInputProps,
} from '../components/date-picker-input/DatePickerInput';

const STATES: DatePickerInputProps[] = [
  { label: 'Plain', testID: 'date', helpText: 'Opens a picker' },
  { label: 'None yet', value: '', hintText: 'Any day' },
  {
    label: 'Icons and suffix',
    showSupportiveIcon: true,
    supportiveIconProps: { name: 'schedule' },
    suffix: 'ET',
  },
  { label: 'Error', error: 'Choose a later day.' },
  { label: 'Read-only', isReadOnly: true, suffix: 'ET' },
  { label: 'Disabled', isDisabled: true, suffix: 'ET' },
];

export const DatePickerInputPage = () =>
  STATES.map((state) => (
    <DatePickerInput key={state.label} value="05/03/2026" style={{ marginBottom: 16 }} {...state} />
  ));
