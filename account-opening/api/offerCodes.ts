import { read } from '@tolvar/common-kit/requests';
import type { ApplicationType } from '../model';
import { oaaApiClient, oaaApiClientWeb } from './clients';
import { REST_ENDPOINTS } from './endpoints';
import { offerCode } from './replies';

type OfferCodeAttachment = {
  offerCode?: string;
  affiliate: { id?: string; referenceId?: string };
};

export const checkOfferCode = (code: string, applicationType: ApplicationType) =>
  read(
    oaaApiClientWeb.instance.get(`${REST_ENDPOINTS.ACCOUNT_SELECTION}/offercodeinfo`, {
      params: { offercode: code, producttype: applicationType },
    }),
    offerCode,
  );

export async function putOfferCodeById(applicationId: string, attachment: OfferCodeAttachment) {
  await oaaApiClient.instance.put(
    `${REST_ENDPOINTS.ACCOUNT_ONBOARDING}/applications/${encodeURIComponent(applicationId)}/offer-code`,
    attachment,
  );
}
