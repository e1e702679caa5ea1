import { formatMoney } from '@tolvar/common-kit';
import { AccountFormatTypes } from '@tolvar/common-kit/accounts';
import { CURRENCY_MODE } from '@tolvar/common-kit/money';
import { useAccountNameLabels } from '../../accounts/names/FormattedAccountName';
import type { AccountBalancesDTO } from '../../balances/data/replies';
import { LOCALES, t } from '../../locales/keys';
import {
  getAccountCurrencyMode,
  getBalanceCurrencyValue,
  getTotalBuyingPowerByCurrencyMode,
} from '../model/currencyModes';
import type { OrderAccount } from './layout';

type Balance = AccountBalancesDTO | null | undefined;

const { cashCombinedIn, cashOnlyIn, totalBuyingPowerCombinedIn } = LOCALES.orderEntry;
const OWN: readonly string[] = [CURRENCY_MODE.CAD, CURRENCY_MODE.USD];
const NONE = '--';

/** What an account is called, and what it has in the currency of a security. */
export function useAccountFigures(
  account: OrderAccount | undefined,
  balance: Balance,
  currency?: string,
) {
  const [name, number] = useAccountNameLabels(account, AccountFormatTypes.Compact);
  const mode = getAccountCurrencyMode(account, currency);
  const cash = getBalanceCurrencyValue(balance?.cash, mode);
  const buyingPower = getTotalBuyingPowerByCurrencyMode(balance, currency);
  const equity = balance?.totalEquity?.combined?.find((value) => value.currencyCode === currency);
  const cashText = mode && OWN.includes(mode) ? cashOnlyIn : cashCombinedIn;
  return {
    name: account ? [name, account.nickname && number].filter(Boolean).join(' ') : NONE,
    totalEquity: formatMoney(equity, { mantissa: 2 }),
    cash: {
      label: cash ? t(cashText, { currency: cash.currencyCode }) : NONE,
      value: formatMoney(cash, { mantissa: 2 }),
    },
    buyingPower: {
      label: buyingPower
        ? t(totalBuyingPowerCombinedIn, { currency: buyingPower.currencyCode })
        : NONE,
      value: formatMoney(buyingPower, { mantissa: 2 }),
    },
  };
}
