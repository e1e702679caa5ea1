import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { canReach, navigate, useConstCallback } from '@tolvar/common-kit';
import { ApplicationStateTypes } from '../model';
import { useOaaApplicationContext } from './context';

/** Every answer is saved as it is given, so that the host only has to hear of it. */
export function useLeaveForLater() {
  const { applicationId, generatedAccountUuid, onApplicationStateChanged } =
    useOaaApplicationContext();
  return useConstCallback(() =>
    onApplicationStateChanged?.({
      type: ApplicationStateTypes.Saved,
      accountUuid: generatedAccountUuid,
      applicationUuid: applicationId,
    }),
  );
}

/** The way to every stage of the flow, from any depth. One that lies below comes back. */
export function useOaaNavigation() {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const leaveForLater = useLeaveForLater();
  const goTo = useConstCallback((route: string, params?: object) => {
    if (canReach(navigation, route)) navigate(navigation, route, params);
    // The client finishes on the web what the app can't go on with.
    else leaveForLater();
  });
  /** For what follows a request: nothing once the client has left the screen. */
  const goOn = useConstCallback((route: string, params?: object) => {
    if (navigation.isFocused()) goTo(route, params);
  });
  return { goTo, goOn };
}
