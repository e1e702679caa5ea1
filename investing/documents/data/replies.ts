import { listOf, maybe } from '@tolvar/common-kit/requests';
import { fallback, type InferOutput, number, object, string } from 'valibot';

const account = {
  accountName: maybe(string()),
  accountNumber: maybe(string()),
  accountType: maybe(string()),
  /** For example "TFSA". */
  accountDetailType: maybe(string()),
  lobProductType: maybe(string()),
};

const statement = object({
  id: string(),
  /** Begins with the day; a time may follow. */
  date: string(),
  statementPeriod: maybe(string()),
});

const taxSlip = object({ id: string(), title: fallback(string(), ''), taxYear: number() });

export const statementAccounts = listOf(
  object({ ...account, documents: fallback(listOf(statement), []) }),
);
export const taxSlipAccounts = listOf(
  object({ ...account, documents: fallback(listOf(taxSlip), []) }),
);

export type StatementAccountDTO = InferOutput<typeof statementAccounts>[number];
export type TaxSlipAccountDTO = InferOutput<typeof taxSlipAccounts>[number];
export type TaxSlipDTO = InferOutput<typeof taxSlip>;
