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

export async function getProfileConsents(purpose: ConsentPurpose) {
  const { data } = await oaaApiClient.instance.get<ConsentRecord[]>(CONSENTS, {
    params: { purpose },
  });
  return data;
}

export async function getPrivacyAgreement({
  purpose = ConsentPurpose.PRIVACY,
  productName,
  productType,
  applicationIdentifierType = 'AccountApplicationId',
  applicationIdentifier,
}: PrivacyAgreementSubject) {
  const { data } = await oaaApiClient.instance.get<ConsentRecord[]>(CONSENTS, {
    params: { purpose, productName, productType, applicationIdentifierType, applicationIdentifier },
  });
  return data;
}

export async function postPrivacyAgreementAcceptance(body: PrivacyAgreementAcceptance) {
  const { data } = await oaaApiClient.instance.post<unknown>(CONSENTS, body);
  return data;
}
