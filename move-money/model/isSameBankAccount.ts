import type { EftFundingSource } from '../api/replies';

type Named = Pick<EftFundingSource, 'eftCrmId'> | null | undefined;

/** The firm names a bank account by a number here and by its text there. */
export const isSameBankAccount = (a: Named, b: Named) =>
  a?.eftCrmId !== undefined && String(a.eftCrmId) === String(b?.eftCrmId);
