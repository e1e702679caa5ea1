import { apiClient } from '@tolvar/app';
import { formatMoney } from '@tolvar/common-kit';
import { REST_ENDPOINTS } from '../../model/endpoints';
import { getIsMockServer, historyFromDate, historyToDate } from './mockServer';
import type { PagedListDTO } from './useLoadMore';

type Money = { amount: number; currencyCode: string };

export type TransactionDTO = {
  transactionUuid: string;
  account: { key: string };
  transactionType: string;
  transactionDate?: string;
  settlementDate?: string;
  action?: string;
  symbol?: string;
  description?: string;
  price?: Money;
  quantity?: number | { amount: number };
  commission?: Money;
  gross?: Money;
  net: Partial<Money>;
  fx?: { baseCurrency: Money; averageRate: number };
};

export type TransactionsSummaryDTO = {
  name: string;
  transactionCount?: number;
  transactionsTotals: Money[];
  /** Unique to the group. */
  url: string;
};

/** Records and groups share these names; an exchange has one as a record and another as a group. */
export const transactionType = {
  deposits: 'Deposits',
  withdrawals: 'Withdrawals',
  trades: 'Trades',
  dividends: 'Dividends',
  interestFees: 'Interest fees',
  feesRebates: 'Fees & rebates',
  corporateActions: 'Corporate actions',
  currencyConversion: 'Currency conversions',
  governmentGrants: 'Government grants',
  fxConversion: 'FX conversion',
  transfers: 'Transfers',
  other: 'Other',
} as const;

export type TransactionsParameters = {
  fromDate?: string;
  toDate?: string;
  limit?: number;
  transactionTypes?: string;
  cursor?: string;
};

type OfAccount<Parameters> = Parameters & { accountUuid: string };

const PATH = REST_ENDPOINTS.ACCOUNT_TRANSACTIONS;
const pathOf = (accountUuid: string) => `${PATH}/${encodeURIComponent(accountUuid)}/transactions`;

async function get<Reply>(path: string, params: TransactionsParameters) {
  const dates = getIsMockServer() && { fromDate: historyFromDate, toDate: historyToDate };
  const { data } = await apiClient.get<Reply>(path, { params: { ...params, ...dates } });
  return data;
}

// Taken for an empty list, a broken reply would look like a client without transactions.
const requireList = (value: unknown) => {
  if (!Array.isArray(value)) throw new Error('The reply holds no list.');
};

async function getSummary(path: string, params: TransactionsParameters) {
  const groups = await get<TransactionsSummaryDTO[]>(`${path}/summary`, params);
  requireList(groups);
  return groups.map((group) => ({
    ...group,
    transactionsTotals: group.transactionsTotals?.filter(Boolean) ?? [],
  }));
}

/** What the service leaves out is shown as unknown. */
const toTransaction = (transaction: TransactionDTO): TransactionDTO => ({
  ...transaction,
  net: transaction.net ?? {},
  fx: transaction.fx?.baseCurrency ? transaction.fx : undefined,
});

async function getPage(path: string, params: TransactionsParameters) {
  const page = await get<PagedListDTO<TransactionDTO>>(path, params);
  requireList(page?.data);
  return { ...page, data: page.data?.map(toTransaction) };
}

export const getAllTransactionsSummary = (params: TransactionsParameters) =>
  getSummary(PATH, params);

export const getAccountTransactionsSummary = ({
  accountUuid,
  ...params
}: OfAccount<TransactionsParameters>) => getSummary(pathOf(accountUuid), params);

export const getAllTransactions = (params: TransactionsParameters) => getPage(PATH, params);

export const getAccountTransactions = ({
  accountUuid,
  ...params
}: OfAccount<TransactionsParameters>) => getPage(pathOf(accountUuid), params);

export async function getTransactionDetails({
  accountUuid,
  transactionUuid,
}: OfAccount<{ transactionUuid: string }>) {
  const { data } = await apiClient.get<TransactionDTO>(
    `${pathOf(accountUuid)}/${encodeURIComponent(transactionUuid)}`,
  );
  return toTransaction(data);
}

export const getIsFxConversionTransaction = (
  transaction: Pick<TransactionDTO, 'transactionType'>,
) => transaction.transactionType === transactionType.fxConversion;

/** For example "1 CAD : 0.7352 USD". */
export function getFxRateValue({ fx, net }: Pick<TransactionDTO, 'fx' | 'net'>) {
  if (!fx) return '';
  const rate = formatMoney(fx.averageRate, { showCurrency: false });
  return `1 ${fx.baseCurrency.currencyCode} : ${rate} ${net.currencyCode ?? ''}`;
}
