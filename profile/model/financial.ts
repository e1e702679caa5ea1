import { maybe } from '@tolvar/common-kit/requests';
import {
  type InferOutput,
  looseObject,
  number,
  object,
  pipe,
  string,
  transform,
  union,
} from 'valibot';

/** Money as a decimal text, also where it comes as a number. */
const amount = maybe(union([string(), pipe(number(), transform(String))]));

const financial = object({
  annualIncome: amount,
  /** Fixed assets. */
  assets: amount,
  liabilities: amount,
  liquidAssets: amount,
  netWorth: amount,
});

export type FinancialRecord = InferOutput<typeof financial>;

/** What else comes beside the profile stays as it is. */
export const financialProfile = looseObject({ profile: financial });

export type FinancialProfile = { profile: FinancialRecord };

export type AnnualIncomeRequest = { annualIncome: string };

export type NetWorthRequest = Omit<FinancialRecord, 'annualIncome'>;
