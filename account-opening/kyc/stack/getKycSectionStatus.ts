import { read } from '@tolvar/common-kit/requests';
import {
  Section as KycSectionName,
  KYCStatus as KysStatus,
  ProfileContexts,
} from '@tolvar/profile';
import { array, type InferOutput, object, string } from 'valibot';
import { oaaApiClient, REST_ENDPOINTS } from '../../api';

export { KycSectionName, KysStatus };

const sectionStatuses = array(object({ section: string(), kycStatus: string() }));

export type KycSectionStatus = InferOutput<typeof sectionStatuses>[number];

/** How far the client has come with each part of the profile. */
export const getKycSectionStatus = () =>
  read(
    oaaApiClient.instance.get(`${REST_ENDPOINTS.CUSTOMERS}/me/profile/kyc-section-status`, {
      headers: { 'BV-Customer-Profile-Context': ProfileContexts.OAA },
    }),
    sectionStatuses,
  );
