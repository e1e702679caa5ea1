import { type ReactElement, type Ref, useImperativeHandle, useState } from 'react';
import { PickerDialog, type PickerDialogProps } from '../picker-dialog/PickerDialog';
import type { PickerOption } from '../picker-dialog/types';
import { PickerInput, type PickerInputProps } from './PickerInput';

export type PickerHandle = { open: () => void; close: () => void };

export type PickerProps<Option extends PickerOption = PickerOption> = Omit<
  PickerInputProps,
  'value' | 'isFocused' | 'onPress'
> &
  Pick<
    PickerDialogProps<Option>,
    'options' | 'value' | 'optionsVariant' | 'optionPaddingDensity' | 'renderOption'
  > & {
    ref?: Ref<PickerHandle>;
    onChange: (option: Option, index: number) => void;
    /** In the custom variant: the fields that hold an option's value and its shown text. */
    selectedKeyValue?: string;
    selectedKeyLabel?: string;
    /** Keeps the dialog at its full height while the caller filters the options. */
    searchMode?: boolean;
    dialogTitle?: string;
    DialogHeaderComplementComponent?: ReactElement;
    DialogEmptyComponent?: ReactElement;
    showDialogHeaderDivider?: boolean;
    onPickerOpen?: () => void;
    /** Not called when an option is chosen. */
    onPickerClose?: () => void;
    /** Locks the field like `isReadOnly`. */
    isInvalid?: boolean;
  };

/** A field whose value is chosen from a list in a dialog. */
export function Picker<Option extends PickerOption>({
  ref,
  options,
  value,
  optionsVariant = 'standard',
  optionPaddingDensity,
  renderOption,
  selectedKeyValue,
  selectedKeyLabel,
  onChange,
  searchMode = false,
  dialogTitle,
  DialogHeaderComplementComponent,
  DialogEmptyComponent,
  showDialogHeaderDivider,
  onPickerOpen,
  onPickerClose,
  isReadOnly = false,
  isInvalid = false,
  ...field
}: PickerProps<Option>) {
  const [isOpen, setOpen] = useState(false);
  const open = () => {
    setOpen(true);
    onPickerOpen?.();
  };
  const close = () => {
    setOpen(false);
    onPickerClose?.();
  };
  useImperativeHandle(ref, () => ({ open, close }));

  const [valueKey, labelKey] = {
    standard: ['value', 'label'],
    line: ['value', 'label'],
    columns: ['value', 'leftLabel'],
    custom: [selectedKeyValue, selectedKeyLabel],
  }[optionsVariant];

  return (
    <>
      <PickerInput
        {...field}
        value={getShownText(options, value, valueKey, labelKey)}
        isFocused={isOpen}
        isReadOnly={isReadOnly || isInvalid}
        onPress={open}
      />
      <PickerDialog
        show={isOpen}
        options={options}
        value={value}
        optionsVariant={optionsVariant}
        optionPaddingDensity={optionPaddingDensity}
        renderOption={renderOption}
        onOptionPress={(option, index) => {
          setOpen(false);
          onChange(option, index);
        }}
        onDismiss={close}
        title={dialogTitle}
        HeaderComplementComponent={DialogHeaderComplementComponent}
        EmptyComponent={DialogEmptyComponent}
        showHeaderDivider={showDialogHeaderDivider}
        flatListStyle={{ flexGrow: searchMode ? 1 : 0 }}
        testID={field.testID}
      />
    </>
  );
}

function getShownText(
  options: readonly PickerOption[],
  value: unknown,
  valueKey = '',
  labelKey = '',
) {
  const text = options.find((option) => option[valueKey] === value)?.[labelKey];
  return text === undefined || text === null ? '' : String(text);
}
