import type { BottomSheetRef } from '@tolvar/common-kit';
import {
  type AddressSearchHandle,
  CountryCodes as countries,
  type TextInputHandle,
} from '@tolvar/design-system';
import { useEffect, useRef, useState } from 'react';
import { type FieldSubmitResult, saveSection } from '../../forms/results';
import { useLoadedLists } from '../../forms/useLoadedLists';
import { CountryCodes } from '../../model/enumerations';
import { TaxRequiredError } from '../../model/fieldValidation';
import type { ProfileAddress } from '../../model/personal';
import { toPlainApostrophes } from '../../model/printedText';
import { useProfileContext } from '../../services/ProfileContext';
import type { SearchReferenceData } from '../../services/ReferenceDataService';
import { fetchAddressLookups, fetchCountriesLookup } from '../../store/fetchLookups';
import { ProfileLookupState } from '../../store/ProfileLookupState';
import { ProfileState } from '../../store/ProfileState';
import { Address, type AnyAddress, toAddress } from './addressRecords';
import { checkAgeOfMajority } from './ageOfMajority';
import type { CanadianInputEnum } from './forms/CanadianAddressForm';
import type { InternationalInputEnum } from './forms/InternationalAddressForm';
import { useAddressFields } from './useAddressFields';
import { type TaxChangeListeners, useTaxUpdate } from './useTaxUpdate';

export type AddressOptions = {
  /** Where the section starts; later changes don't reach it. */
  initialValues?: ProfileAddress;
  /** Gets twelve fields of an address in Canada, and seven of any other. */
  onChange?: (address: AnyAddress) => void;
  /** Called when the address was saved after the taxes that came with it. */
  onSubmit?: () => void;
  /** Called when the client gives up the new address while asked about its taxes. */
  onCancelAddressUpdate?: () => void;
  skipAgeOfMajorityValidation?: boolean;
  /** Leaves the focus alone when the client chooses to enter the address. */
  disabledAutoFocus?: boolean;
  /** Tells what a move to another country means, and asks whether to go on. */
  modalInformationEnable?: boolean;
  canadianTaxChangeConfirmationDialogListeners?: TaxChangeListeners;
  personUSTaxChangeConfirmationDialogListeners?: TaxChangeListeners;
  internationalTaxChangeConfirmationDialogListeners?: TaxChangeListeners;
};

type SheetHandle = Pick<BottomSheetRef, 'open' | 'close'>;

/** What is shown, apart from messages. */
type View = { address: AnyAddress; hasSearchInitial: boolean };

const MOST_SUGGESTIONS = 10;
const fetchLists = [fetchAddressLookups, fetchCountriesLookup];

function areLoaded() {
  const { streetTypesLookup, streetDirectionsLookup, provincesLookup, countriesLookup } =
    ProfileLookupState;
  return ![streetTypesLookup, streetDirectionsLookup, provincesLookup, countriesLookup].some(
    ({ isEmpty }) => isEmpty,
  );
}

/** No form asks for the country's name, so a record without one could never be saved. */
function nameCountry(given: ProfileAddress): ProfileAddress {
  const countryCode = given.countryCode?.toLowerCase() || CountryCodes.canada;
  const name = ProfileLookupState.countriesLookup.getCountryByCode(countryCode);
  return {
    ...given,
    countryCode,
    country: given.country || name || countries.get(countryCode)?.name,
  };
}

const isEmptyInCanada = ({ country: _, countryCode, ...rest }: AnyAddress) =>
  countryCode === CountryCodes.canada && !Object.values(rest).some(Boolean);

export function useAddress({
  initialValues,
  onChange,
  onSubmit,
  onCancelAddressUpdate,
  skipAgeOfMajorityValidation = false,
  disabledAutoFocus = false,
  modalInformationEnable = false,
  canadianTaxChangeConfirmationDialogListeners,
  personUSTaxChangeConfirmationDialogListeners,
  internationalTaxChangeConfirmationDialogListeners,
}: AddressOptions) {
  const { customerProfileService, referenceDataService } = useProfileContext();
  useLoadedLists({ areLoaded, fetchLists });
  const fields = useAddressFields(initialValues && nameCountry(initialValues));
  const { addressState, countryCode, setCountryCode, initialValuesRef } = fields;
  const [hasSearchInitial, setHasSearchInitial] = useState(() => isEmptyInCanada(addressState));
  const [viewBefore, setViewBefore] = useState<View>();
  const [hasSaveFailed, setSaveFailed] = useState(false);
  const [isSavingAgain, setSavingAgain] = useState(false);
  const taxUpdate = useTaxUpdate(
    addressState,
    canadianTaxChangeConfirmationDialogListeners,
    personUSTaxChangeConfirmationDialogListeners,
    internationalTaxChangeConfirmationDialogListeners,
  );

  const firstFieldRef = useRef<TextInputHandle>(null);
  const cityInputRef = useRef<TextInputHandle>(null);
  const provinceInputRef = useRef<TextInputHandle>(null);
  const postalCodeInputRef = useRef<TextInputHandle>(null);
  const searchRef = useRef<AddressSearchHandle>(null);
  const bottomSheetRef = useRef<SheetHandle>(null);

  // A province tells its name and its code one after the other, before anything is drawn.
  const newest = useRef(addressState);
  function change(address: AnyAddress) {
    newest.current = address;
    fields.setAddressState(address);
    onChange?.(address);
  }

  function show(view: View) {
    setCountryCode(view.address.countryCode);
    setHasSearchInitial(view.hasSearchInitial);
    fields.resetFieldsTouchAndErrors();
    change(view.address);
  }

  const initialCountry = initialValuesRef.current.countryCode;

  function handleChangeCountry(countryId: string) {
    if (countryId === countryCode && addressState.country) return;
    if (modalInformationEnable && countryId !== initialCountry) {
      setViewBefore({ address: addressState, hasSearchInitial });
    }
    const address = toAddress(nameCountry({ countryCode: countryId }));
    show({ address, hasSearchInitial: countryId === CountryCodes.canada });
  }

  function handleChangeField(field: CanadianInputEnum | InternationalInputEnum, value: string) {
    if (field !== 'provinceCode') fields.setTouchedFields({ [field]: true });
    change({ ...newest.current, [field]: toPlainApostrophes(value) });
  }

  const resetValues = (address: ProfileAddress) =>
    show({ address: toAddress(nameCountry(address)), hasSearchInitial: false });

  const [isFocusWanted, wantFocus] = useState(false);
  useEffect(() => {
    if (!isFocusWanted) return;
    wantFocus(false);
    firstFieldRef.current?.focus();
  }, [isFocusWanted]);

  const validateAgeOfMajority = () =>
    skipAgeOfMajorityValidation ? undefined : checkAgeOfMajority(addressState);

  const save = () =>
    saveSection(
      () => customerProfileService.updateCustomerResidentialAddress(newest.current),
      '[KYC update customer residential address API error]',
    );

  async function submit(): Promise<FieldSubmitResult> {
    const validationField = fields.validateFieldsAndTouchAll();
    if (validationField.hasError) return { validationField };
    const majority = validateAgeOfMajority();
    if (majority?.hasError) return { validationField: majority };
    if (!taxUpdate.shouldUpdateTaxInformation) return save();
    taxUpdate.onShowTaxResidentialDialog();
    return { validationField: TaxRequiredError };
  }

  /** The taxes are saved by now, so the client only has to try the address again. */
  async function updateResidencyAddressAndTax() {
    setSavingAgain(true);
    const { apiError } = await save();
    setSavingAgain(false);
    setSaveFailed(apiError);
    taxUpdate.onCloseCanadianTaxUpdateDialog();
    taxUpdate.onClosePersonUSTaxUpdateDialog();
    taxUpdate.onCloseInternationalTaxUpdateDialog();
    if (!apiError) onSubmit?.();
  }

  const giveUp = (closeDialog: () => void) => () => {
    closeDialog();
    onCancelAddressUpdate?.();
  };

  return {
    ...fields,
    firstFieldRef,
    cityInputRef,
    provinceInputRef,
    postalCodeInputRef,
    addressStateUpdate: addressState,
    streetTypes: ProfileLookupState.streetTypesLookup,
    directions: ProfileLookupState.streetDirectionsLookup,
    provinces: ProfileLookupState.provincesLookup,
    countries: ProfileLookupState.countriesLookup,
    isCanadianAddress: countryCode === CountryCodes.canada,
    hasSearchInitial,
    setHasSearchInitial,
    handleChangeCountry,
    onHandleChangeInput: handleChangeField,
    onHandleChangeInternationalInput: handleChangeField,
    searchRef,
    async onHandleSearch(text: string) {
      if (!text.trim()) return [];
      const found = await referenceDataService.getAddresses({
        address: { addressLine: text, countryCode: 'CA' },
        limit: MOST_SUGGESTIONS,
      });
      return found.toAddressSerchComponent();
    },
    onHandleAddressFromSearch({ province, addressLine: _, ...found }: SearchReferenceData) {
      const name = ProfileLookupState.provincesLookup.getProvinceByCode(province) ?? province;
      resetValues({
        ...found,
        countryCode: CountryCodes.canada,
        province: name,
        provinceCode: province,
      });
    },
    /** In place of a search. */
    enterManually() {
      searchRef.current?.close();
      resetValues(Address.EmptyWithCountry('', CountryCodes.canada));
      wantFocus(!disabledAutoFocus);
    },
    resetValues,
    confirmationMessage: !!viewBefore,
    handleContinueConfirmationModal: () => setViewBefore(undefined),
    handleCancelConfirmationModal() {
      if (viewBefore) show(viewBefore);
      setViewBefore(undefined);
    },
    bottomSheetRef,
    shouldShowLearnMore: countryCode !== initialCountry,
    handleOpenLearnModal: () => void bottomSheetRef.current?.open(),
    handleCloseLearnModal: () => void bottomSheetRef.current?.close(),
    submit,
    validateAgeOfMajority,
    taxResidentialDialog: taxUpdate.taxResidentialDialog || ProfileState.showTaxResidentialDialog,
    showTaxUpdateDialog() {
      ProfileState.setShowTaxResidentialDialog(false);
      taxUpdate.showTaxUpdateDialog();
    },
    handleCloseTaxResidentialDialog() {
      ProfileState.setShowTaxResidentialDialog(false);
      taxUpdate.onCloseTaxResidentialDialog();
    },
    showCanadianTaxUpdateDialog: taxUpdate.showCanadianTaxUpdateDialog,
    showPersonUSUpdateDialog: taxUpdate.showPersonUSUpdateDialog,
    showInternationalTaxUpdateDialog: taxUpdate.showInternationalTaxUpdateDialog,
    handleCloseCanadianTaxUpdateDialog: taxUpdate.onCloseCanadianTaxUpdateDialog,
    handleClosePersonUSTaxUpdateDialog: taxUpdate.onClosePersonUSTaxUpdateDialog,
    handleCloseInternationalTaxUpdateDialog: taxUpdate.onCloseInternationalTaxUpdateDialog,
    handleCancelCanadianAddressUpdate: giveUp(taxUpdate.onCloseCanadianTaxUpdateDialog),
    handleCancelUSAAddressUpdate: giveUp(taxUpdate.onClosePersonUSTaxUpdateDialog),
    handleCancelInternationalAddressUpdate: giveUp(taxUpdate.onCloseInternationalTaxUpdateDialog),
    updateResidencyAddressAndTax,
    hasSaveFailed,
    isSavingAgain,
    closeSaveFailure: () => setSaveFailed(false),
  };
}
