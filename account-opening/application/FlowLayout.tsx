import {
  CommonActions,
  type NavigationHelpers,
  type NavigationState,
  type ParamListBase,
} from '@react-navigation/native';
import { navigate, useBottomSheet, useUpdateEffect } from '@tolvar/common-kit';
import { type ReactNode, useEffect } from 'react';
import { OaaApplicationRoute, OaaModalRoute } from '../model';
import { useOaaApplicationContext } from './context';
import type { FlowStart } from './OaaApplicationContainer';

/** Their forms hold the answers that were given for one application. */
const STAGES: readonly string[] = [
  OaaApplicationRoute.PortfolioQuestionnaireStack,
  OaaApplicationRoute.KycProfileStack,
  OaaApplicationRoute.AccountDetailsStack,
];

const withoutStagesBelow = (state: NavigationState) => {
  const routes = state.routes.filter(
    ({ name }, index) => index === state.index || !STAGES.includes(name),
  );
  return CommonActions.reset({ ...state, routes, index: routes.length - 1 });
};

type Props = Pick<
  FlowStart,
  'showGenericErrorModal' | 'onErrorModalRetry' | 'onErrorModalClosed'
> & {
  navigation: NavigationHelpers<ParamListBase>;
  children: ReactNode;
};

/** Does in the navigator what the application above it asks for. */
export function FlowLayout({
  navigation,
  showGenericErrorModal,
  onErrorModalRetry,
  onErrorModalClosed,
  children,
}: Props) {
  const { applicationId } = useOaaApplicationContext();
  const { onClose: closeSheet } = useBottomSheet();

  // A deleted application leaves none behind either: what is typed there would be saved nowhere.
  useUpdateEffect(() => navigation.dispatch(withoutStagesBelow), [applicationId]);

  useEffect(() => {
    if (!showGenericErrorModal) return;
    // The sheet in which the type was chosen would lie over it.
    closeSheet();
    navigate(navigation, OaaModalRoute.GenericError, {
      onRetryButtonPress: onErrorModalRetry,
      onCloseButtonPress: onErrorModalClosed,
    });
  }, [navigation, closeSheet, showGenericErrorModal, onErrorModalRetry, onErrorModalClosed]);

  return children;
}
