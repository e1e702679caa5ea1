import { maybe } from '@tolvar/common-kit/requests';
import { array, fallback, type InferOutput, nullable, object, picklist, string } from 'valibot';

export const KycStatus = {
  NotStarted: 'NotStarted',
  InProgress: 'InProgress',
  Completed: 'Completed',
  Unknown: 'Unknown',
} as const;

const account = object({
  key: string(),
  number: maybe(string()),
  name: maybe(string()),
  createdOn: fallback(string(), ''),
  productType: maybe(string()),
  accountType: maybe(string()),
  accountDetailType: maybe(string()),
  accountStatus: maybe(string()),
  platformStatus: maybe(string()),
  nickname: fallback(nullable(string()), null),
});

export const brokerageAccounts = object({ accounts: array(account) });

export const accountsApplications = array(
  object({
    id: string(),
    type: fallback(string(), ''),
    applicationType: maybe(string()),
    sourceType: maybe(string()),
    source: maybe(string()),
    productType: maybe(string()),
    date: fallback(string(), ''),
    accountNumber: maybe(string()),
  }),
);

/** One item of the list of accounts and applications. */
export type AccountApplicationDto = InferOutput<typeof accountsApplications>[number];

export const kycStatus = object({
  kycStatus: fallback(picklist(Object.values(KycStatus)), KycStatus.Unknown),
  kycLastUpdateDate: maybe(string()),
});

export type KycStatusDto = InferOutput<typeof kycStatus>;
