import { useState } from 'react';
import { saveSection } from '../../../forms/results';
import { DocumentNumber } from '../../../model/DocumentNumber';
import { CountryCodes, TinRequirementEnum } from '../../../model/enumerations';
import { AddressInReviewError, type FieldValidationResult } from '../../../model/fieldValidation';
import { TinReasonsEnum } from '../../../model/TinReasons';
import type { OtherTaxJurisdiction } from '../../../model/taxResidency';
import type { CountriesLookupsCollection } from '../../../services/lookups';
import { useProfileContext } from '../../../services/ProfileContext';
import { ProfileState } from '../../../store/ProfileState';
import { useResidence } from '../useResidence';
import { OtherTax, type OtherTaxEnum, OtherTaxList } from './OtherTax';
import {
  type OtherTaxErrorTexts,
  OtherTaxListValidator,
  useTaxOtherJurisdictionErrorsMapper,
} from './otherTaxErrors';
import { useTaxOtherJurisdictionFetch } from './useTaxOtherJurisdictionFetch';

export type TaxOtherJurisdictionOptions = {
  /** Where the section starts, an empty entry being a yes; later changes don't reach it. */
  initialValue?: readonly OtherTaxJurisdiction[];
  /** Gets nothing while the answer is no. */
  onChange?: (list: OtherTaxJurisdiction[]) => void;
  customErrors?: Partial<OtherTaxErrorTexts>;
  /** The address is about to be the one in `countryCodeOfNewAddress`. */
  updatingAddress?: boolean;
  countryCodeOfNewAddress?: string;
  /** Asks before a client who lives abroad pays no taxes there. */
  enableAddressUpdateValidation?: boolean;
  onDialogSecondaryButtonPress?: () => void;
  listeners?: { onOpenTaxChangeConfirmationDialog?: () => void };
};

/** One result for each country, where something is wrong with any of them. */
export type OtherTaxSubmitResult = {
  apiError?: boolean;
  validationField?: FieldValidationResult<string>[];
};

const UNTOUCHED = {
  countryCode: false,
  tin: false,
  hasTin: false,
  tinAbsentReasonCategory: false,
  tinAbsentReason: false,
};

/** Whose messages may be shown. */
export type TouchedOtherTax = typeof UNTOUCHED;

const ALL_TOUCHED: TouchedOtherTax = {
  countryCode: true,
  tin: true,
  hasTin: true,
  tinAbsentReasonCategory: true,
  tinAbsentReason: true,
};

const AT_HOME: readonly string[] = Object.values(CountryCodes);

/** A country that the firm doesn't know asks for nothing, or it could never be saved. */
const askAsCountriesDo = (list: OtherTaxList, countries: CountriesLookupsCollection) =>
  new OtherTaxList(
    list.others.map((entry) =>
      entry.copyWith({
        tinRequirement:
          countries.getTinRequirementByCode(entry.countryCode) ?? TinRequirementEnum.notRequired,
      }),
    ),
  );

/** What an edit of one field means for the others. */
function edit(entry: OtherTax, field: OtherTaxEnum, value: string | boolean) {
  const nothing = { tin: '', tinAbsentReasonCategory: '', tinAbsentReason: '' };
  if (field === 'countryCode') {
    return {
      entry: entry.copyWith({ ...nothing, hasTin: undefined, countryCode: String(value) }),
      touched: { ...UNTOUCHED, countryCode: true },
    };
  }
  if (field === 'hasTin') {
    return { entry: entry.copyWith({ ...nothing, hasTin: value === true }), touched: UNTOUCHED };
  }
  if (field === 'tinAbsentReasonCategory') {
    const hasOwnWords = value === TinReasonsEnum.OTHER_REASON;
    return {
      entry: entry.copyWith({
        tinAbsentReasonCategory: String(value),
        ...(!hasOwnWords && { tinAbsentReason: '' }),
      }),
      touched: { tinAbsentReasonCategory: true, tinAbsentReason: false },
    };
  }
  return { entry: entry.copyWith({ [field]: value }), touched: { [field]: true } };
}

export function useTaxOtherJurisdictionFields({
  initialValue = [],
  onChange,
  customErrors,
  updatingAddress = false,
  countryCodeOfNewAddress,
  enableAddressUpdateValidation = false,
  onDialogSecondaryButtonPress,
  listeners,
}: TaxOtherJurisdictionOptions) {
  const { taxResidencyProfileService } = useProfileContext();
  const { mapErrors } = useTaxOtherJurisdictionErrorsMapper({ customErrors });
  const { countries, isLoading, load } = useTaxOtherJurisdictionFetch();
  const [isOtherTax, setOtherTax] = useState(initialValue.length > 0);
  const [list, setList] = useState(
    () => new OtherTaxList(initialValue.map((record) => OtherTax.fromRecord(record))),
  );
  const [touchedByKey, setTouched] = useState<Record<number, TouchedOtherTax>>({});
  const [showErrorOnBlur, setShowErrorOnBlur] = useState(false);
  const [showTaxDialog, setShowTaxDialog] = useState(false);
  const [showAddressReviewDialog, setShowAddressReviewDialog] = useState(false);
  useResidence();

  const otherTaxesList = askAsCountriesDo(list, countries);
  const validate = (entries: OtherTaxList) =>
    mapErrors(new OtherTaxListValidator(entries).validate());
  const errors = validate(otherTaxesList);

  /** Where the client lives, or is about to, if that is abroad and no other address is reviewed. */
  function getHomeAbroad() {
    const code = updatingAddress
      ? countryCodeOfNewAddress?.toLowerCase()
      : ProfileState.countryCode;
    const isAbroad = !!code && !AT_HOME.includes(code);
    const isAsked = enableAddressUpdateValidation && !ProfileState.hasAddressInReview;
    return isAbroad && isAsked ? code : undefined;
  }

  function openTaxDialog() {
    setShowTaxDialog(true);
    listeners?.onOpenTaxChangeConfirmationDialog?.();
  }

  /** Answers whether the list was taken over. */
  function update(changed: OtherTaxList) {
    const home = getHomeAbroad();
    if (home && list.hasCountry(home) && !changed.hasCountry(home)) {
      openTaxDialog();
      return false;
    }
    setList(changed);
    onChange?.(changed.toOtherTaxList());
    return true;
  }

  function onChangeIsOtherTax(answer: boolean) {
    if (answer === isOtherTax) return;
    setOtherTax(answer);
    setTouched({});
    onChange?.(answer ? list.toOtherTaxList() : []);
    if (!answer && getHomeAbroad()) openTaxDialog();
    if (answer && !list.others.length) setList(new OtherTaxList([OtherTax.Empty()]));
  }

  function validateEntries(known: CountriesLookupsCollection) {
    if (!isOtherTax) return [];
    setTouched(Object.fromEntries(list.others.map(({ key }) => [key, ALL_TOUCHED])));
    setShowErrorOnBlur(true);
    return validate(askAsCountriesDo(list, known));
  }

  function mapOtherTaxesList() {
    if (!isOtherTax) return [];
    const stored = ProfileState.otherTaxJurisdictions ?? [];
    const kept = stored.filter(
      ({ countryCode }) => !list.hasCountry(countryCode?.toLowerCase() ?? ''),
    );
    return [...list.toOtherTaxList(), ...(updatingAddress ? kept : [])].map((record) => ({
      ...record,
      // The firm knows the number that it keeps by the stars before its end.
      tin: DocumentNumber.addDotMask(record.tin ?? '').replaceAll('•', '*'),
    }));
  }

  async function submit(): Promise<OtherTaxSubmitResult> {
    if (isOtherTax) {
      const known = countries.isEmpty ? await load() : countries;
      if (known.isEmpty) return { apiError: true };
      const validationField = validateEntries(known);
      if (validationField.some(({ hasError }) => hasError)) return { validationField };
    }
    if (ProfileState.hasAddressInReview) {
      setShowAddressReviewDialog(true);
      return { validationField: [AddressInReviewError] };
    }
    return saveSection(
      () => taxResidencyProfileService.updateOtherJurisdiction(mapOtherTaxesList()),
      '[KYC update international Tax API error]',
    );
  }

  /** Whichever way the client goes on, the answers stay as they were. */
  function handleChangeTax() {
    setShowTaxDialog(false);
    onChangeIsOtherTax(true);
  }

  return {
    isOtherTax,
    otherTaxesList,
    canAddAnotherOtherTax: !errors.at(-1)?.hasError,
    countries,
    isLoading,
    reloadCountries: load,
    countryBlackList: [...AT_HOME, ...countries.getCountriesInactive()],
    errors,
    touched: list.others.map(({ key }) => touchedByKey[key] ?? UNTOUCHED),
    showErrorOnBlur,
    setShowErrorOnBlur,
    onChangeIsOtherTax,
    onHandleChangeList(index: number, field: OtherTaxEnum, value: string | boolean) {
      const before = list.others[index];
      if (!before) return;
      const { entry, touched } = edit(before, field, value);
      const changed = list.clone();
      changed.updateByIndex(index, entry);
      if (!update(changed)) return;
      setTouched((all) => ({
        ...all,
        [entry.key]: { ...UNTOUCHED, ...all[entry.key], ...touched },
      }));
    },
    onAddTax: () => void update(new OtherTaxList([...list.others, OtherTax.Empty()])),
    onRemoveTax: (index: number) =>
      void update(new OtherTaxList(list.others.filter((_, position) => position !== index))),
    validateField: () => validateEntries(countries),
    submit,
    toggleOtherTax: () => onChangeIsOtherTax(!isOtherTax),
    showTaxDialog,
    handleChangeTax,
    handleDismissDialog() {
      handleChangeTax();
      onDialogSecondaryButtonPress?.();
    },
    showAddressReviewDialog,
    handleCloseAddressReviewDialog: () => setShowAddressReviewDialog(false),
  };
}
