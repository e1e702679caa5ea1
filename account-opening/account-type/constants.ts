import type { IllustrationName } from '@tolvar/common-kit/illustrations';
import { OaaManualGaTrackingScreenName as ScreenName } from '../analytics';
import { type AccountProductType, ApplicationType, accountProductType } from '../model';
import type { OaaFeatureToggles } from '../toggles/featureToggles';

export const baseLocale = 'investingOaa:accountDetails.accountSelection';

export const ACCOUNT_SELECTION_ID = {
  OPTION_BUTTON: 'oaa-account-selection-option-button',
  OPTION_TITLE: 'oaa-account-selection-option-title',
  OPEN_ANOTHER_ACCOUNT: 'oaa-account-selection-open-another-account',
} as const;

type AccountTypeRow = {
  value: ApplicationType;
  picture: IllustrationName;
  /** The name under which its description is logged. */
  screenName: string;
  /** Without one it is always offered. */
  toggle?: keyof OaaFeatureToggles;
};

/** What the app opens for each product, in the order of the cards. */
export const ACCOUNT_TYPES: Record<AccountProductType, readonly AccountTypeRow[]> = {
  [accountProductType.SORV]: [
    {
      value: ApplicationType.SORV_TFSA,
      picture: 'sorvTfsaLogo',
      screenName: ScreenName.SelectSorvTfsa,
    },
    {
      value: ApplicationType.SORV_FHSA,
      picture: 'sorvFhsaLogo',
      screenName: ScreenName.SelectSorvFhsa,
      toggle: 'fhsaOaaFeatureEnabled',
    },
    {
      value: ApplicationType.SORV_RRSP,
      picture: 'sorvRspLogo',
      screenName: ScreenName.SelectSorvRsp,
    },
    {
      value: ApplicationType.SORV_CASH,
      picture: 'sorvCashLogo',
      screenName: ScreenName.SelectSorvCash,
    },
  ],
  [accountProductType.SD]: [
    { value: ApplicationType.TFSA, picture: 'sdTfsaLogo', screenName: ScreenName.SelectSdTfsa },
    { value: ApplicationType.RRSP, picture: 'sdRspLogo', screenName: ScreenName.SelectSdRsp },
    {
      value: ApplicationType.FHSA,
      picture: 'sdFhsaLogo',
      screenName: ScreenName.SelectSdFhsa,
      toggle: 'fhsaOaaFeatureEnabled',
    },
    {
      value: ApplicationType.IndividualMargin,
      picture: 'sdMarginLogo',
      screenName: ScreenName.SelectSdMargin,
    },
    {
      value: ApplicationType.Cash,
      picture: 'sdCashLogo',
      screenName: ScreenName.SelectSdCash,
      toggle: 'sdCashOaaFeatureEnabled',
    },
  ],
};
