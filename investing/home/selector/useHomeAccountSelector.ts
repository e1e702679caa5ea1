import { useAmplitude, useAnalytics, useAnalyticsV2 } from '@tolvar/app';
import { type BottomSheetRef, useBottomSheet, useConstCallback } from '@tolvar/common-kit';
import {
  type AccountOption,
  isFrozenAccountPlatformStatus,
  isRestrictedAccountPlatformStatus,
} from '@tolvar/common-kit/accounts';
import { afterTransition } from '@tolvar/platform/after-transition';
import { useEffect, useMemo, useRef } from 'react';
import { useOpenNewAccount } from '../../accounts/open/useOpenNewAccount';
import { selectCurrentProductType, selectSelectedAccount } from '../../accounts/store/selectors';
import { setSelectedAccount } from '../../accounts/store/slice';
import {
  selectAccountIndexByTypeSorted,
  selectAccountOptionsSorted,
} from '../../balances/data/selectors';
import { getAmplitudeScreenPath } from '../../model/analytics';
import { useParams } from '../../model/navigation';
import { ProdRoute, type RouteParams } from '../../model/routes';
import { GACustomScreenNames } from '../../model/screenNames';
import { useAppDispatch, useAppSelector } from '../../store/hooks';
import { FROZEN_ACCOUNT_ITEM_HEIGHT, ITEM_HEIGHT } from './SelectorAccountOption';

export const HOME_ACCOUNT_SELECTOR_SHEET = 'bottom-sheet-account-selector';
export const ITEM_SEPARATOR_HEIGHT = 1;

export function useHomeAccountSelector() {
  const dispatch = useAppDispatch();
  const { onTrack } = useAmplitude();
  const { onLogScreenView } = useAnalyticsV2();
  const accounts = useAppSelector(selectAccountOptionsSorted);
  const selectedAccount = useAppSelector(selectSelectedAccount);

  const onSelectAccount = useConstCallback((key: string, name?: string) => {
    dispatch(setSelectedAccount(key));
    if (name === undefined || !selectedAccount) return;
    onTrack('Account Changed', {
      account_changed_to: name,
      account_changed_from: selectedAccount.name,
      path: getAmplitudeScreenPath(selectedAccount.productType),
      event_source: 'Tolvar Mobile',
    });
  });
  useAccountOfParams(accounts, onSelectAccount);

  return {
    onOpened: () => onLogScreenView(GACustomScreenNames.AccountsDropdown, { category: 'accounts' }),
    onSelectAccount,
    onOpenAccount: useOpenAccount(),
    getItemLayout: useItemLayout(accounts),
    accounts,
    initialIndex: useAppSelector(selectAccountIndexByTypeSorted),
    selectedAccount,
    currentProductType: useAppSelector(selectCurrentProductType),
    sheetRef: useRef<BottomSheetRef>(null),
  };
}

type HomeParams = NonNullable<RouteParams['Home']>;

const getWantedKey = ({ selectedAccountKey, firstDepositAccountKey }: HomeParams) =>
  selectedAccountKey ?? firstDepositAccountKey;

/**
 * Selects the account that the home was opened for, as soon as it is listed. When the home is opened
 * again for the same account, the client may have selected another one meanwhile.
 */
function useAccountOfParams(accounts: readonly AccountOption[], select: (key: string) => void) {
  const params = useParams(ProdRoute.Home);
  const isListed = accounts.some(({ key }) => key === getWantedKey(params));
  useEffect(() => {
    const wantedKey = getWantedKey(params);
    if (wantedKey && isListed) select(wantedKey);
  }, [params, isListed, select]);
}

/** Closes the list, then opens the application for a new account. */
function useOpenAccount() {
  const { onTrack } = useAmplitude();
  const { onLogEvent } = useAnalytics();
  const { onClose } = useBottomSheet(HOME_ACCOUNT_SELECTOR_SHEET);
  const { handleOpenAccount } = useOpenNewAccount({
    onTrackNavigationEvent: (button_name) =>
      onLogEvent('button_click', { button_name, category: 'accounts' }),
  });
  return async () => {
    onTrack('New Account Button Clicked', {
      event_source: 'Tolvar Mobile',
      path: 'Accounts Dropdown',
    });
    onLogEvent('button_click', {
      button_name: '2plus_account_open',
      category: '2plus_account',
      subcategory: '',
    });
    await onClose();
    afterTransition(() => handleOpenAccount());
  };
}

/** Where each row of the list begins and how high it is, so that the list can open at any of them. */
function useItemLayout(accounts: readonly AccountOption[]) {
  return useMemo(() => {
    let offset = 0;
    const layouts = accounts.map((account, index) => {
      const isTall =
        isFrozenAccountPlatformStatus(account) || isRestrictedAccountPlatformStatus(account);
      const height = isTall ? FROZEN_ACCOUNT_ITEM_HEIGHT : ITEM_HEIGHT;
      const length = height + (index < accounts.length - 1 ? ITEM_SEPARATOR_HEIGHT : 0);
      const layout = { index, length, offset };
      offset += length;
      return layout;
    });
    return (_: unknown, index: number) => layouts.at(index) ?? { index, length: 0, offset: 0 };
  }, [accounts]);
}
