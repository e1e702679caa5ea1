import { useIsFocused, useRoute } from '@react-navigation/native';
import { useConstCallback } from '@tolvar/common-kit';
import { useEffect } from 'react';
import { useAuthMobileAnalytics } from '../../analytics/useAuthMobileAnalytics';
import {
  defaultAnalyticsLeadCreationParams,
  leadCreationScreenAnalyticsName,
} from '../model/routes';

/** Logs a view of a step each time it comes to the front. */
export function useLogScreenNameAnalytics() {
  const isFocused = useIsFocused();
  const { name } = useRoute();
  const { onLogScreenView } = useAuthMobileAnalytics();
  const log = useConstCallback(() => {
    const screenName = leadCreationScreenAnalyticsName[name];
    if (screenName) onLogScreenView(screenName, defaultAnalyticsLeadCreationParams);
  });
  useEffect(() => {
    if (isFocused) log();
  }, [isFocused, log]);
}
