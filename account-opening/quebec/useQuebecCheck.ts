import { useBottomSheet, useMount } from '@tolvar/common-kit';
import { useProfileContext } from '@tolvar/profile';
import { isQuebecUser } from '../api';
import { useOaaNavigation } from '../application/navigation';
import { getProvinceInfo, OaaApplicationRoute } from '../model';

/** Asks once whether the client lives in Quebec or connects from there. No answer counts as no. */
export function useQuebecCheck() {
  const { customerProfileService } = useProfileContext();
  const { onClose } = useBottomSheet();
  const { goTo } = useOaaNavigation();

  useMount(() => {
    let isLeft = false;
    const check = async () => {
      const [profile, location] = await Promise.allSettled([
        customerProfileService.getBasic(),
        isQuebecUser(),
      ]);
      const isResident =
        profile.status === 'fulfilled' && getProvinceInfo(profile.value.profile?.address).isQuebec;
      const isLocated = location.status === 'fulfilled' && location.value.isLocatedInQuebec;
      if (isLeft || (!isResident && !isLocated)) return;
      // A sheet would stay above the next screen.
      await onClose();
      if (isLeft) return;
      goTo(
        isResident
          ? OaaApplicationRoute.QuebecRestrictionScreen
          : OaaApplicationRoute.QuebecResidentScreen,
      );
    };
    check();
    return () => {
      isLeft = true;
    };
  });
}
