import type { ApplicationType, OfferCodeType } from '../model';
import { oaaApiClient, oaaApiClientWeb } from './clients';
import { REST_ENDPOINTS } from './endpoints';

export type OfferCodeInformation = {
  Valid: boolean;
  Code?: string;
  ErrorCode?: string;
  OfferType?: keyof typeof OfferCodeType;
  OfferDescription?: string;
  DisclosureURL?: string;
  AffiliateId?: string;
  AffiliateRefId?: string;
  IsFXOnlyEligible?: boolean;
  IsSORVOnlyEligible?: boolean;
  IsSorvestEligible?: boolean;
};

export type OfferCodeAttachment = {
  offerCode?: string;
  affiliate: { id?: string; referenceId?: string };
};

export async function checkOfferCode(
  offerCode: string,
  applicationType: ApplicationType,
): Promise<OfferCodeInformation> {
  const { data } = await oaaApiClientWeb.instance.get<
    OfferCodeInformation & { IsSorvOnlyEligible?: boolean }
  >(`${REST_ENDPOINTS.ACCOUNT_SELECTION}/offercodeinfo`, {
    params: { offercode: offerCode, producttype: applicationType },
  });
  // The service writes this name in two ways.
  const { IsSorvOnlyEligible, ...information } = data;
  return { IsSORVOnlyEligible: IsSorvOnlyEligible, ...information };
}

export async function putOfferCodeById(applicationId: string, attachment: OfferCodeAttachment) {
  await oaaApiClient.instance.put(
    `${REST_ENDPOINTS.ACCOUNT_ONBOARDING}/applications/${encodeURIComponent(applicationId)}/offer-code`,
    attachment,
  );
}
