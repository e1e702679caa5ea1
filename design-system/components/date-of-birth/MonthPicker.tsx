import { type Ref, useImperativeHandle, useState } from 'react';
import { useFernlightProvider } from '../../theme/FernlightContext';
import { DropdownInput } from '../dropdown/DropdownInput';
import { PickerDialog } from '../picker-dialog/PickerDialog';
import type { MonthOption } from './useDateOfBirthGroupedFieldProperties';

export const MONTH_MIN_WIDTH = 152;

type MonthPickerProps = {
  ref?: Ref<{ focus: () => void }>;
  value?: string;
  options: readonly MonthOption[];
  onChange: (option: MonthOption) => void;
  /** Not called when a month is chosen. */
  onClose?: () => void;
  hintText?: string;
  hasError?: boolean;
  error?: string;
  isDisabled?: boolean;
  isReadOnly?: boolean;
  testID?: string;
};

/** A box that opens the months in a dialog. */
export function MonthPicker({
  ref,
  value,
  options,
  onChange,
  onClose,
  hintText,
  hasError = false,
  error,
  isDisabled = false,
  isReadOnly = false,
  testID,
}: MonthPickerProps) {
  const { sizes } = useFernlightProvider().theme;
  const [isOpen, setOpen] = useState(false);
  useImperativeHandle(ref, () => ({ focus: () => setOpen(true) }), []);
  const month = options.find((option) => option.value === value);

  return (
    <>
      <DropdownInput
        value={month?.label ?? ''}
        hintText={hintText}
        hasError={hasError || !!error}
        isDisabled={isDisabled}
        isReadOnly={isReadOnly}
        isFocused={isOpen}
        onPress={() => {
          if (!isReadOnly) setOpen(true);
        }}
        style={{ marginRight: sizes.micro, minWidth: MONTH_MIN_WIDTH }}
        testID={testID}
      />
      <PickerDialog
        show={isOpen}
        value={month?.value}
        options={options}
        onOptionPress={(option) => {
          setOpen(false);
          onChange(option);
        }}
        onDismiss={() => {
          setOpen(false);
          onClose?.();
        }}
        testID={testID && `${testID}-dialog`}
      />
    </>
  );
}
