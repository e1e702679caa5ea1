import { useState } from 'react';
import { CountryCodes } from '../../model/enumerations';
import type { ProfileAddress } from '../../model/personal';
import { ProfileState } from '../../store/ProfileState';

export type TaxChangeListeners = {
  onOpenDialog?: () => void;
  onDialogTaxUpdateButtonPress?: () => void;
  onDialogAddressEditButtonPress?: () => void;
};

type TaxUpdate = 'canadian' | 'us' | 'international';

/** Which taxes don't fit the address. Who was never asked about taxes has none that could. */
function findTaxUpdate(address: ProfileAddress): TaxUpdate | undefined {
  const { hasTaxResidency, isTaxResident, isPersonUS, otherTaxJurisdictions } = ProfileState;
  const code = address.countryCode?.toLowerCase();
  if (!hasTaxResidency) return undefined;
  if (code === CountryCodes.canada) return isTaxResident ? undefined : 'canadian';
  if (code === CountryCodes.usa) return isPersonUS ? undefined : 'us';
  const isKnown = otherTaxJurisdictions?.some((entry) => entry.countryCode?.toLowerCase() === code);
  return isKnown ? undefined : 'international';
}

/** Leads a client who moves to another country to the taxes that come with it. */
export function useTaxUpdate(
  address: ProfileAddress,
  canadian: TaxChangeListeners = {},
  us: TaxChangeListeners = {},
  international: TaxChangeListeners = {},
) {
  const [taxResidentialDialog, setTaxResidentialDialog] = useState(false);
  const [opened, setOpened] = useState<TaxUpdate>();
  const needed = findTaxUpdate(address);
  const listeners = needed ? { canadian, us, international }[needed] : {};
  const close = () => setOpened(undefined);

  return {
    shouldUpdateTaxInformation: !!needed,
    onShowTaxResidentialDialog() {
      setTaxResidentialDialog(true);
      listeners.onOpenDialog?.();
    },
    showTaxUpdateDialog() {
      setTaxResidentialDialog(false);
      listeners.onDialogTaxUpdateButtonPress?.();
      setOpened(needed);
    },
    onCloseTaxResidentialDialog() {
      setTaxResidentialDialog(false);
      listeners.onDialogAddressEditButtonPress?.();
    },
    taxResidentialDialog,
    setTaxResidentialDialog,
    showCanadianTaxUpdateDialog: opened === 'canadian',
    showPersonUSUpdateDialog: opened === 'us',
    showInternationalTaxUpdateDialog: opened === 'international',
    onCloseCanadianTaxUpdateDialog: close,
    onClosePersonUSTaxUpdateDialog: close,
    onCloseInternationalTaxUpdateDialog: close,
  };
}
