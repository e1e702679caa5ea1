/** Amounts of money as decimal texts. */
export type FinancialRecord = {
  annualIncome?: string;
  /** Fixed assets. */
  assets?: string;
  liabilities?: string;
  liquidAssets?: string;
  netWorth?: string;
};

export type FinancialProfile = { profile: FinancialRecord };

export type AnnualIncomeRequest = { annualIncome: string };

export type NetWorthRequest = Omit<FinancialRecord, 'annualIncome'>;
