import type { CurrencyValuesDTO } from '@tolvar/common-kit/money';

/** A fraction: 0.05 is 5 %. */
type Fraction = number;

export type AnnualizedReturn = { year: number; value: Fraction };

/** A new account answers without much of this. */
export type AccountBalancesDTO = {
  totalEquity?: CurrencyValuesDTO;
  cash?: CurrencyValuesDTO;
  marketValue?: CurrencyValuesDTO;
  totalBuyingPower?: CurrencyValuesDTO;
  buyingPower?: CurrencyValuesDTO;
  totalMaxBuyingPower?: CurrencyValuesDTO;
  maxBuyingPower?: CurrencyValuesDTO;
  netDeposits?: CurrencyValuesDTO;
  totalDeposits?: CurrencyValuesDTO;
  totalWithdrawals?: CurrencyValuesDTO;
  availableMargin?: CurrencyValuesDTO;
  totalOpenOrders?: CurrencyValuesDTO;
  linkedAccount?: { buyingPower?: CurrencyValuesDTO; maxBuyingPower?: CurrencyValuesDTO } | null;
  pnl?: {
    day?: CurrencyValuesDTO;
    dayPercentage?: Fraction | null;
    open?: CurrencyValuesDTO;
    closed?: CurrencyValuesDTO;
    total?: CurrencyValuesDTO;
    totalPercentage?: Fraction | null;
    timeWeightedReturn?: {
      sinceInception?: Fraction | null;
      annualized?: AnnualizedReturn[] | null;
      asOfDate?: string | null;
    } | null;
  };
};

export type HistoricalBalancesDTO = {
  currency?: string;
  data: { date: string; totalEquity: number }[];
};
