import type { AppConfigs } from '@tolvar/auth-mobile';
import { buildSettings, isOn } from '@tolvar/platform/build-settings';
import { readBuildConfigs } from './buildConfigs';

type EnvironmentConfig = AppConfigs & {
  idVerificationBaseUrl: string;
  annualReviewEnabled: boolean;
  profileEnabled: boolean;
  enterpriseAccountsEnabled: boolean;
};

/** The back ends that a developer can choose from. The firm's others go here. */
export const environmentConfigs: { name: string; config: EnvironmentConfig }[] = [
  {
    name: 'Build',
    config: {
      ...readBuildConfigs(),
      nativeMfaEnabled: isOn('nativeMfaEnabled'),
      datadogLoggerEnabled: false,
      onSuccessfulSignIn: () => {},
      apiBaseUrlWeb: buildSettings.webApiBaseUrl,
      idVerificationBaseUrl: buildSettings.idVerificationBaseUrl ?? '',
      annualReviewEnabled: isOn('annualReviewEnabled'),
      profileEnabled: isOn('profileEnabled'),
      enterpriseAccountsEnabled: isOn('enterpriseAccountsEnabled'),
    },
  },
];
