import { useState } from 'react';
import type { FieldValidationResult } from '../../../model/fieldValidation';
import { ProfileState } from '../../../store/ProfileState';
import { useResidence } from '../useResidence';
import { type USTaxOptions, useUSTaxRecord } from './useUSTaxRecord';

export type PersonUSOptions = USTaxOptions & {
  /** The address is about to be one in the United States. */
  updatingAddress?: boolean;
  /** Asks a client who was born there if they have renounced their citizenship. */
  enableCitizenshipValidation?: boolean;
};

const VALID: FieldValidationResult<string> = { hasError: false, errors: {} };

export function usePersonUSFields(options: PersonUSOptions) {
  const { updatingAddress, enableAddressUpdateValidation, enableCitizenshipValidation } = options;
  const record = useUSTaxRecord(options);
  const { values, start, change, ssnRef } = record;
  const [showCitizenshipDialog, setShowCitizenshipDialog] = useState(false);
  useResidence();

  function askAboutNo() {
    if (ProfileState.hasAddressInReview) return;
    const livesInUS = ProfileState.hasUSAResidency || updatingAddress;
    if (livesInUS) {
      if (enableAddressUpdateValidation) record.openTaxDialog();
      return;
    }
    const isCitizen = start.isBornInUS && !start.isRenouncedCitizenship;
    if (isCitizen && enableCitizenshipValidation) setShowCitizenshipDialog(true);
  }

  function answer(isPersonUS: boolean) {
    if (!isPersonUS) askAboutNo();
    change({
      isPersonUS,
      ssn: isPersonUS ? start.ssn : '',
      isRenouncedCitizenship: start.isRenouncedCitizenship,
    });
  }

  const validateFields = () => (values.isPersonUS && ssnRef.current?.validateField()) || VALID;

  return {
    ...record,
    answer,
    validateFields,
    toggleIsPersonUS: () => answer(!values.isPersonUS),
    taxDialogButtons: record.getTaxDialogButtons(() =>
      change({ isPersonUS: true, ssn: start.ssn }),
    ),
    showCitizenshipDialog,
    citizenshipDialogButtons: {
      onPrimaryButtonPress() {
        setShowCitizenshipDialog(false);
        change({ isRenouncedCitizenship: true });
      },
      onSecondaryButtonPress() {
        setShowCitizenshipDialog(false);
        change({ isPersonUS: true, isRenouncedCitizenship: false, ssn: start.ssn });
      },
    },
    submit: () =>
      record.save({
        validationField: validateFields(),
        record: values,
        tag: '[KYC update person US Tax API error]',
      }),
  };
}
