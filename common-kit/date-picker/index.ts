export { DatePickerInput } from './DatePickerInput';
export { DATE_PICKER_MODAL_ID, DatePickerModal } from './DatePickerModal';
export {
  type DatePickerParameters,
  type DateSelection,
  type DayRange,
  useDatePicker,
} from './useDatePicker';
