import {
  AccountsAndApplicationsType,
  ApplicationProductType,
  type ApplicationType,
  SECOND,
} from '../model';
import { oaaApiClient } from './clients';
import { REST_ENDPOINTS } from './endpoints';

export type AccountApplication = {
  productType: ApplicationProductType;
  type: ApplicationType;
  questionnaireId?: string | null;
  offerCode?: string | null;
  /** Answers travel as they came: an update sends the whole application back. */
  [answer: string]: unknown;
};

/** What the fields of an application may hold. */
export type ApplicationAvailableValues = {
  agreements?: { type: string; url: string }[];
  [field: string]: unknown;
};

export type ApplicationReply = {
  accountApplication: AccountApplication;
  /** The account opened from it, once there is one. */
  accountId?: string;
  availableValues?: ApplicationAvailableValues;
};

export type BrokerageAccount = { key: string; productType: string };

export type AccountsAndApplicationsRecord = {
  id: string;
  type: string;
  productType?: string | null;
  applicationType?: string | null;
  accountNumber?: string | null;
};

const APPLICATIONS = `${REST_ENDPOINTS.ACCOUNT_ONBOARDING}/applications`;
const toApplication = (id: string) => `${APPLICATIONS}/${encodeURIComponent(id)}`;
const toApplicationV2 = (id: string) =>
  `${REST_ENDPOINTS.ACCOUNT_ONBOARDING_V2}/applications/${encodeURIComponent(id)}`;
const toAccount = (uuid: string) =>
  `${REST_ENDPOINTS.ACCOUNT_ONBOARDING}/accounts/${encodeURIComponent(uuid)}`;

const slow = { timeout: 40 * SECOND };

type Reply = Awaited<ReturnType<typeof oaaApiClient.instance.post<unknown>>>;

/** The new record's id ends the address that the service answers with. */
function readNewId({ headers }: Reply) {
  const location = typeof headers.get === 'function' ? headers.get('location') : undefined;
  const [path = ''] = String(location ?? '').split(/[?#]/);
  const id = path.replace(/\/+$/, '').split('/').at(-1);
  if (!id) throw new Error('The service does not say which record it made.');
  return id;
}

export const postAccountApplicationCreate = async (body: object) =>
  readNewId(await oaaApiClient.instance.post(APPLICATIONS, body));

export async function getAccountApplicationById(id: string) {
  const { data } = await oaaApiClient.instance.get<ApplicationReply>(toApplicationV2(id));
  return data;
}

export async function updateAccountApplicationById(id: string, application: AccountApplication) {
  const { data } = await oaaApiClient.instance.put<ApplicationReply>(
    toApplicationV2(id),
    application,
  );
  return data;
}

export async function deleteAccountApplicationById(applicationUuid: string) {
  await oaaApiClient.instance.delete(toApplication(applicationUuid));
  return { applicationUuid };
}

export async function postAccountApplicationSubmit(id: string) {
  const reply = await oaaApiClient.instance.post(
    `${toApplication(id)}/submit`,
    {},
    { timeout: 60 * SECOND },
  );
  return { generatedAccountUuid: readNewId(reply) };
}

export async function getAccountApplicationESignature(id: string) {
  const { data } = await oaaApiClient.instance.get<{ status: string }>(
    `${toApplication(id)}/e-signature`,
    slow,
  );
  return data;
}

export async function postApplicationESignatureURL(id: string, body: { returnUrl: string }) {
  const { data } = await oaaApiClient.instance.post<{ url: string }>(
    `${toApplication(id)}/e-signature/url`,
    body,
    slow,
  );
  return data;
}

export async function getAccountESignature(accountUuid: string) {
  const { data } = await oaaApiClient.instance.get<{ status: string }>(
    `${toAccount(accountUuid)}/e-signature`,
    slow,
  );
  return data;
}

export async function postAccountESignatureURL(accountUuid: string, body: { returnUrl: string }) {
  const { data } = await oaaApiClient.instance.post<{ url: string }>(
    `${toAccount(accountUuid)}/e-signature/url`,
    body,
    slow,
  );
  return data;
}

export async function getIsIdentityVerificationRequired(id: string) {
  const { data } = await oaaApiClient.instance.get<{ isIdentityVerificationRequired: boolean }>(
    `${toApplication(id)}/is-identity-verification-required`,
    slow,
  );
  return data;
}

export async function getAccounts() {
  const { data } = await oaaApiClient.instance.get<{ accounts: BrokerageAccount[] }>(
    REST_ENDPOINTS.ACCOUNTS,
  );
  // Somebody whose accounts are unknown is not somebody without any.
  if (!Array.isArray(data?.accounts)) throw new Error('The reply holds no accounts.');
  return data;
}

/** What the client has begun for a managed account. A questionnaire always belongs to one. */
export function isSorvAccountApplication({
  type,
  productType,
  accountNumber,
}: AccountsAndApplicationsRecord) {
  if (accountNumber) return false;
  if (type === AccountsAndApplicationsType.Questionnaire) return true;
  return (
    type === AccountsAndApplicationsType.Application && productType === ApplicationProductType.SORV
  );
}

export async function getSorvAccountApplications() {
  const { data } = await oaaApiClient.instance.get<AccountsAndApplicationsRecord[]>(
    REST_ENDPOINTS.ACCOUNTS_APPLICATIONS,
  );
  return data.filter(isSorvAccountApplication);
}
