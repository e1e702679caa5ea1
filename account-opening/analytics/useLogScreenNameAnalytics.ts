import { useIsFocused, useRoute } from '@react-navigation/native';
import type { AnalyticsParameters } from '@tolvar/common-kit';
import { useEffect, useRef } from 'react';
import { useOaaApplicationContext } from '../application/context';
import { oaaDefaultGaScreenMapping } from './screenNames';
import { useInvestingOaaAnalytic } from './useInvestingOaaAnalytic';

/** Logs the screen each time it comes to the front, under this name or that of its route. */
export function useLogScreenNameAnalytics(screenName?: string, params?: AnalyticsParameters) {
  const { isFetchAccountsDone } = useOaaApplicationContext();
  const { onLogOaaScreenView } = useInvestingOaaAnalytic();
  const { name } = useRoute();
  const isFocused = useIsFocused();
  const wasFocused = useRef(false);

  useEffect(() => {
    // Until then the client's category is unknown.
    if (!isFetchAccountsDone) return;
    const view = screenName || oaaDefaultGaScreenMapping.get(name);
    if (isFocused && !wasFocused.current && view) onLogOaaScreenView(view, params);
    wasFocused.current = isFocused;
  }, [isFocused, name, screenName, params, isFetchAccountsDone, onLogOaaScreenView]);
}
