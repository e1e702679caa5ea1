import { useBottomSheet, useMount } from '@tolvar/common-kit';
import { useProfileContext } from '@tolvar/profile';
import { isQuebecUser } from '../api';
import { useOaaNavigation } from '../application/navigation';
import { getProvinceInfo, OaaApplicationRoute } from '../model';

/** When the screen opens, takes clients who live in Quebec, or may do so, to one of their own. */
export function useQuebecCheck() {
  const { customerProfileService } = useProfileContext();
  const { onClose } = useBottomSheet();
  const { goTo } = useOaaNavigation();

  useMount(() => {
    let hasLeft = false;
    async function check() {
      const route = await findQuebecRoute(customerProfileService);
      if (!route || hasLeft) return;
      // A sheet would stay above the next screen.
      await onClose();
      if (!hasLeft) goTo(route);
    }
    check();
    return () => {
      hasLeft = true;
    };
  });
}

type ProfileService = ReturnType<typeof useProfileContext>['customerProfileService'];

/** A request that fails doesn't keep the client from going on. */
async function findQuebecRoute(profileService: ProfileService) {
  const [profile, location] = await Promise.allSettled([profileService.getBasic(), isQuebecUser()]);
  const address = profile.status === 'fulfilled' ? profile.value.profile?.address : undefined;
  if (getProvinceInfo(address).isQuebec) return OaaApplicationRoute.QuebecRestrictionScreen;
  // They may only be visiting, so the next screen asks whether they live there.
  const isThere = location.status === 'fulfilled' && location.value.isLocatedInQuebec;
  return isThere ? OaaApplicationRoute.QuebecResidentScreen : undefined;
}
