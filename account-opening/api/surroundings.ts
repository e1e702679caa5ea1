import type { EnrollmentStatus, RolloutFlag, RolloutStatus } from '../model';
import { oaaApiClient } from './clients';
import { REST_ENDPOINTS } from './endpoints';

export type StaggeredRolloutReply = {
  feature?: {
    status: keyof typeof RolloutStatus;
    enrollmentInformation?: { status: keyof typeof EnrollmentStatus };
  };
};

/** Where the client connects from. */
export async function isQuebecUser() {
  const { data } = await oaaApiClient.instance.get<{ isLocatedInQuebec?: boolean } | null>(
    REST_ENDPOINTS.LOCATION,
  );
  return { isLocatedInQuebec: !!data?.isLocatedInQuebec };
}

export async function getStaggeredRolloutFeature(name: RolloutFlag) {
  const { data } = await oaaApiClient.instance.get<StaggeredRolloutReply>(
    `${REST_ENDPOINTS.STAGGERED_ROLLOUT_FEATURES}/${encodeURIComponent(name)}`,
  );
  return data;
}
