import { useIsFocused, useRoute } from '@react-navigation/native';
import type { AnalyticsParameters } from '@tolvar/common-kit';
import { useEffect, useRef } from 'react';
import { moveMoneyDefaultGaScreenMapping } from './screenNames';
import { useMoveMoneyAnalytics } from './useMoveMoneyAnalytics';

/** Logs the screen each time it comes to the front. */
export function useLogScreenNameAnalytics(params?: AnalyticsParameters) {
  const { onLogMoveMoneyScreenView } = useMoveMoneyAnalytics();
  const { name } = useRoute();
  const isFocused = useIsFocused();
  const wasFocused = useRef(false);

  useEffect(() => {
    const view = moveMoneyDefaultGaScreenMapping[name];
    if (isFocused && !wasFocused.current && view) onLogMoveMoneyScreenView(view.screenName, params);
    wasFocused.current = isFocused;
  }, [isFocused, name, params, onLogMoveMoneyScreenView]);
}
