import type { IllustrationName } from '@tolvar/common-kit/illustrations';
import type { ListKey, TextKey } from '@tolvar/common-kit/translation';
import { OaaManualGaTrackingScreenName as ScreenName } from '../analytics';
import { LOCALES } from '../locales/keys';
import { type AccountProductType, ApplicationType, accountProductType } from '../model';
import type { OaaFeatureToggles } from '../toggles/featureToggles';

export const baseLocale = LOCALES.accountDetails.accountSelection;

export const ACCOUNT_SELECTION_ID = {
  OPTION_BUTTON: 'oaa-account-selection-option-button',
  OPTION_TITLE: 'oaa-account-selection-option-title',
  OPEN_ANOTHER_ACCOUNT: 'oaa-account-selection-open-another-account',
} as const;

type AccountTypeRow = {
  value: ApplicationType;
  texts: Record<'title' | 'note' | 'cta', TextKey> & { description: ListKey };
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
      texts: baseLocale.SORV.sorv_tfsa,
      picture: 'sorvTfsaLogo',
      screenName: ScreenName.SelectSorvTfsa,
    },
    {
      value: ApplicationType.SORV_FHSA,
      texts: baseLocale.SORV.sorv_fhsa,
      picture: 'sorvFhsaLogo',
      screenName: ScreenName.SelectSorvFhsa,
      toggle: 'fhsaOaaFeatureEnabled',
    },
    {
      value: ApplicationType.SORV_RRSP,
      texts: baseLocale.SORV.sorv_rrsp,
      picture: 'sorvRspLogo',
      screenName: ScreenName.SelectSorvRsp,
    },
    {
      value: ApplicationType.SORV_CASH,
      texts: baseLocale.SORV.sorv_cash,
      picture: 'sorvCashLogo',
      screenName: ScreenName.SelectSorvCash,
    },
  ],
  [accountProductType.SD]: [
    {
      value: ApplicationType.TFSA,
      texts: baseLocale.SD.tfsa,
      picture: 'sdTfsaLogo',
      screenName: ScreenName.SelectSdTfsa,
    },
    {
      value: ApplicationType.RRSP,
      texts: baseLocale.SD.rrsp,
      picture: 'sdRspLogo',
      screenName: ScreenName.SelectSdRsp,
    },
    {
      value: ApplicationType.FHSA,
      texts: baseLocale.SD.fhsa,
      picture: 'sdFhsaLogo',
      screenName: ScreenName.SelectSdFhsa,
      toggle: 'fhsaOaaFeatureEnabled',
    },
    {
      value: ApplicationType.IndividualMargin,
      texts: baseLocale.SD.individual_margin,
      picture: 'sdMarginLogo',
      screenName: ScreenName.SelectSdMargin,
    },
    {
      value: ApplicationType.Cash,
      texts: baseLocale.SD.cash,
      picture: 'sdCashLogo',
      screenName: ScreenName.SelectSdCash,
      toggle: 'sdCashOaaFeatureEnabled',
    },
  ],
};
