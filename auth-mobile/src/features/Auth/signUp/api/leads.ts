import { affiliateParams, useFetch } from '@tolvar/common-kit';
import { setUserProperty } from '@tolvar/platform/analytics';
import { useContext } from 'react';
import { useAuthMobileAnalytics } from '../../analytics/useAuthMobileAnalytics';
import { REST_ENDPOINTS } from '../../api/serviceWords';
import { AppConfigsContext } from '../../config/appConfigs';
import { authApiClient } from '../../config/authApiClient';
import { phoneModelToData } from '../model/phoneData';
import type { LeadCreationValue } from '../model/values';

const LEAD_SOURCE_ID = 'OpenAccountApplication_TolvarMobile';

export const postLeadsGeneration = async (body: object) =>
  (await authApiClient.post<unknown>(`${REST_ENDPOINTS.LEADS}/generate-lead`, body)).data;

/** Tells the firm that somebody has begun to sign up. Nobody waits for the answer. */
export function useLeadCreation() {
  const { clientIdTokenLogin } = useContext(AppConfigsContext);
  const { onLogEvent } = useAuthMobileAnalytics();
  const [, generateLead] = useFetch(postLeadsGeneration);

  const sendLeadIdentifierData = (values?: LeadCreationValue) => {
    if (!values?.uniqueVisitorIdentifier) return;
    const { uniqueVisitorIdentifier, caslConsentStatus, firstName, lastName, email } = values;
    void generateLead({
      uniqueVisitorIdentifier,
      caslConsentStatus,
      clientId: clientIdTokenLogin,
      phoneNumber: phoneModelToData(values.phoneNumber),
      firstName,
      lastName,
      email,
      leadSource: LEAD_SOURCE_ID,
      offerCode: affiliateParams?.offerCode,
      clickId: affiliateParams?.clickId,
      partnerId: affiliateParams?.partnerId,
      campaignId: affiliateParams?.campaignId,
    });
    void setUserProperty('user_type_up', '2').catch(() => undefined);
    onLogEvent('oaa_lead_join_brimvel', { link_text: 'Next', user_type_ep: '2', category: 'oaa' });
  };
  return { sendLeadIdentifierData };
}
