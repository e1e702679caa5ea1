import { useFetchV2, useMount } from '@tolvar/common-kit';
import { getStaggeredRolloutFeature } from '../api';
import { EnrollmentStatus, type RolloutFlag } from '../model';

/** Whether a feature that reaches the clients by and by has reached this one. Asked once. */
export function useStaggeredRollout(name: RolloutFlag) {
  const [{ data, isLoading }, fetchFeature] = useFetchV2(getStaggeredRolloutFeature);
  useMount(() => {
    // Without an answer the client goes on without the feature.
    fetchFeature(name).catch(() => {});
  });
  const status = data?.feature?.enrollmentInformation?.status;
  return {
    isTargeted: status === EnrollmentStatus.Targeted,
    isEnrolled: status === EnrollmentStatus.Enrolled,
    isLoading,
  };
}
