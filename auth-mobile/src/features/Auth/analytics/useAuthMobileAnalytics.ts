import { useAnalyticsV2 } from '@tolvar/common-kit';

const AUTH_LEVEL_GA_PARAMS = {
  line_of_business: 'generic',
  application: 'tolvarmobile',
  screen_language: 'english',
  device: 'mobile',
};

export const useAuthMobileAnalytics = () => useAnalyticsV2(AUTH_LEVEL_GA_PARAMS);
