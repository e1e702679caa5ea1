import { useReturn } from '@tolvar/common-kit';
import { useProfileContext } from '../services/ProfileContext';
import { fetchProfile } from '../store/fetchProfile';

/** In milliseconds. What was changed here a moment ago is shown already. */
const OLD_AFTER = 60_000;

/** Another phone may have changed the profile. What can't be loaded now stays as it is shown. */
export function useFreshProfile(isShown: boolean, alsoLoad?: () => Promise<unknown>) {
  const services = useProfileContext();
  useReturn((awayFor) => {
    if (!isShown || awayFor < OLD_AFTER) return;
    const load = fetchProfile(
      services.customerProfileService,
      services.employmentProfileService,
      services.financialProfileService,
      services.taxResidencyProfileService,
    );
    void Promise.allSettled([load, alsoLoad?.()]);
  });
}
