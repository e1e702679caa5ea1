import { ConsentPurpose, type CustomerConsentStatus, caslConsentParams } from '../model';
import { oaaApiClient } from './clients';
import { REST_ENDPOINTS } from './endpoints';

const CONSENTS = `${REST_ENDPOINTS.CONSENT_MANAGEMENT}/profiles/me/consents`;

export type ConsentRecord = {
  purpose: ConsentPurpose;
  status: CustomerConsentStatus;
  consentDate: string;
};

/** The application that a privacy agreement is given for. */
export type PrivacyAgreementSubject = {
  purpose?: ConsentPurpose;
  productName?: string;
  productType?: string;
  applicationIdentifierType?: string;
  applicationIdentifier?: string;
};

export type PrivacyAgreementAcceptance = Required<PrivacyAgreementSubject> & {
  status: CustomerConsentStatus;
  source: string;
};

export async function postProfileConsents(status: CustomerConsentStatus) {
  const { data } = await oaaApiClient.instance.post<unknown>(CONSENTS, {
    ...caslConsentParams,
    status,
  });
  return data;
}

async function getConsents(params: PrivacyAgreementSubject) {
  const { data } = await oaaApiClient.instance.get<ConsentRecord[]>(CONSENTS, { params });
  if (!Array.isArray(data)) throw new Error('The consents are no list.');
  return data;
}

export const getProfileConsents = (purpose: ConsentPurpose) => getConsents({ purpose });

export const getPrivacyAgreement = ({
  purpose = ConsentPurpose.PRIVACY,
  productName,
  productType,
  applicationIdentifierType = 'AccountApplicationId',
  applicationIdentifier,
}: PrivacyAgreementSubject) =>
  getConsents({
    purpose,
    productName,
    productType,
    applicationIdentifierType,
    applicationIdentifier,
  });

export async function postPrivacyAgreementAcceptance(body: PrivacyAgreementAcceptance) {
  const { data } = await oaaApiClient.instance.post<unknown>(CONSENTS, body);
  return data;
}
