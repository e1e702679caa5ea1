import { useModalScreen } from '../hooks/useModalScreen';

/** Days, "YYYY-MM-DD". */
export type DayRange = { startDate?: string; endDate?: string };
export type DateSelection = string | DayRange;

type Limit = string | Date;

export type DatePickerParameters = {
  value?: DateSelection;
  onChange: (selection: never) => void;
  range?: boolean;
  disableDatesBefore?: Limit;
  disableDatesAfter?: Limit;
  onDatePickerFocus?: () => void;
  onDatePickerBlur?: () => void;
  onClear?: () => void;
};

/** Opens the screen on which the client chooses a day or a period. */
export function useDatePicker(
  { range = false, ...parameters }: DatePickerParameters,
  route: string,
) {
  const { openModal, closeModal } = useModalScreen();
  return {
    onOpenDatePicker: () => openModal(route, { range, ...parameters }),
    onCloseDatePicker: closeModal,
  };
}
