import { useAnalytics, useAnalyticsV2 as useKitAnalyticsV2 } from '@tolvar/common-kit';
import { useApplicationContext } from '../services/ApplicationProvider';
import { APPLICATION_LEVEL_GA_PARAMS } from './params';

export { useAnalytics };

/** Events carry the application and the line of business that the client is in. */
export function useAnalyticsV2() {
  const { activedLOB } = useApplicationContext();
  return useKitAnalyticsV2({ ...APPLICATION_LEVEL_GA_PARAMS, line_of_business: activedLOB });
}
