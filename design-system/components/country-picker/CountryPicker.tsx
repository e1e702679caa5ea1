import { type Ref, useImperativeHandle, useState } from 'react';
import type { TestingIDs } from '../../test-ids/testingIds';
import { CountryPickerDialog, type CountryPickerDialogProps } from './CountryPickerDialog';
import { CountryPickerInput, type CountryPickerInputProps } from './CountryPickerInput';
import { countries } from './countries';

type CountryPickerHandle = { openDialog: () => void; closeDialog: () => void };

export type CountryPickerProps = Omit<
  CountryPickerInputProps,
  'country' | 'isFocused' | 'onPress' | 'testingIDs'
> &
  Pick<CountryPickerDialogProps, 'priorityCountries' | 'countriesBlacklist' | 'emptyMessage'> & {
    ref?: Ref<CountryPickerHandle>;
    /** The id of the chosen country. */
    value?: string;
    onChange: (countryId: string) => void;
    dialogTitle?: string;
    searchInputHintText?: string;
    /** Locks the field like `isReadOnly`. */
    isInvalid?: boolean;
    onOpenCountryPicker?: () => void;
    onCloseCountryPicker?: () => void;
    testingIDs?: CountryPickerInputProps['testingIDs'] &
      TestingIDs<
        | 'dialogModal'
        | 'dialogTitleText'
        | 'dialogSearchInput'
        | 'dialogHeaderShadow'
        | 'dialogHeaderDivider'
        | 'dialogOverlayTouchable'
        | 'dialogOptionsFlatList'
        | 'dialogOptionTouchable'
        | 'dialogOptionSelectedIcon'
      >;
  };

/** A field for a country, chosen in a dialog with a search. */
export function CountryPicker({
  ref,
  value = '',
  onChange,
  priorityCountries,
  countriesBlacklist,
  dialogTitle,
  searchInputHintText,
  emptyMessage,
  isReadOnly = false,
  isInvalid = false,
  showErrorIcon = false,
  onOpenCountryPicker,
  onCloseCountryPicker,
  ...field
}: CountryPickerProps) {
  const { testID, testingIDs } = field;
  const [isOpen, setOpen] = useState(false);
  const openDialog = () => {
    setOpen(true);
    onOpenCountryPicker?.();
  };
  const closeDialog = () => {
    setOpen(false);
    onCloseCountryPicker?.();
  };
  useImperativeHandle(ref, () => ({ openDialog, closeDialog }));

  return (
    <>
      <CountryPickerInput
        {...field}
        country={countries.get(value)}
        showErrorIcon={showErrorIcon}
        isReadOnly={isReadOnly || isInvalid}
        isFocused={isOpen}
        onPress={openDialog}
      />
      <CountryPickerDialog
        hidePhoneNumber
        show={isOpen}
        title={dialogTitle}
        selectedCountryId={value}
        inputHintText={searchInputHintText}
        {...{ emptyMessage, priorityCountries, countriesBlacklist }}
        onDismiss={closeDialog}
        onCountrySelect={({ id }) => {
          onChange(id);
          closeDialog();
        }}
        testID={testID && `${testID}-dialog`}
        testingIDs={{
          modal: testingIDs?.dialogModal,
          titleText: testingIDs?.dialogTitleText,
          searchInput: testingIDs?.dialogSearchInput,
          headerShadow: testingIDs?.dialogHeaderShadow,
          headerDivider: testingIDs?.dialogHeaderDivider,
          overlayTouchable: testingIDs?.dialogOverlayTouchable,
          optionsFlatList: testingIDs?.dialogOptionsFlatList,
          optionTouchable: testingIDs?.dialogOptionTouchable,
          optionSelectedIcon: testingIDs?.dialogOptionSelectedIcon,
        }}
      />
    </>
  );
}
