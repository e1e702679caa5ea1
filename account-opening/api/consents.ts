import { read } from '@tolvar/common-kit/requests';
import { ConsentPurpose, type CustomerConsentStatus, caslConsentParams } from '../model';
import { oaaApiClient } from './clients';
import { REST_ENDPOINTS } from './endpoints';
import { consents } from './replies';

const CONSENTS = `${REST_ENDPOINTS.CONSENT_MANAGEMENT}/profiles/me/consents`;

/** The application that a privacy agreement is given for. */
type PrivacyAgreementSubject = {
  purpose?: ConsentPurpose;
  productName?: string;
  productType?: string;
  applicationIdentifierType?: string;
  applicationIdentifier?: string;
};

type PrivacyAgreementAcceptance = Required<PrivacyAgreementSubject> & {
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

const getConsents = (params: PrivacyAgreementSubject) =>
  read(oaaApiClient.instance.get(CONSENTS, { params }), consents);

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
