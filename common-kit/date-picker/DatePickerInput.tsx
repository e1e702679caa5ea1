import {
  DatePickerInput as Field,
  type DatePickerInputProps as FieldProps,
} from '@tolvar/design-system';
import { type DatePickerParameters, type DateSelection, useDatePicker } from './useDatePicker';

type Props = Omit<FieldProps, 'value' | 'onPress' | 'onChange'> &
  DatePickerParameters & {
    placeholder: string;
    /** The screen on which the day is chosen. */
    route: string;
  };

const toShown = (day: string) => day.slice(0, 10).split('-').reverse().join('/');

function getSelectedDate(value: DateSelection | undefined, placeholder: string) {
  if (typeof value === 'string') return value ? toShown(value) : placeholder;
  if (!value?.startDate || !value.endDate) return placeholder;
  return `${toShown(value.startDate)} - ${toShown(value.endDate)}`;
}

/** A field that shows a day or a period, and opens the calendar. */
export function DatePickerInput({
  value,
  placeholder,
  route,
  onChange,
  range,
  disableDatesBefore,
  disableDatesAfter,
  onDatePickerFocus,
  onDatePickerBlur,
  onClear,
  ...field
}: Props) {
  const { onOpenDatePicker } = useDatePicker(
    {
      value,
      onChange,
      range,
      disableDatesBefore,
      disableDatesAfter,
      onDatePickerFocus,
      onDatePickerBlur,
      onClear,
    },
    route,
  );
  return (
    <Field {...field} value={getSelectedDate(value, placeholder)} onPress={onOpenDatePicker} />
  );
}
