import { LOCALES } from '../../locales/keys';
import { RuleToken } from '../../model';

export const netWorthTexts = LOCALES.portfolioQuestionnaire.netWorth;

/** Each sum with the amounts that it can be worked out from. */
export const formFieldsConfig = {
  [RuleToken.NetworthLiquidAssets]: [
    RuleToken.NetworthLiquidAssetsCash,
    RuleToken.NetworthLiquidAssetsBonds,
    RuleToken.NetworthLiquidAssetsStocks,
    RuleToken.NetworthLiquidAssetsEtf,
    RuleToken.NetworthLiquidAssetsOther,
  ],
  [RuleToken.NetworthFixedAssets]: [
    RuleToken.NetworthFixedAssetsResidence,
    RuleToken.NetworthFixedAssetsVehicle,
    RuleToken.NetworthFixedAssetsOther,
  ],
  [RuleToken.NetworthLiabilities]: [
    RuleToken.NetworthLiabilitiesCreditCard,
    RuleToken.NetworthLiabilitiesLoan,
    RuleToken.NetworthLiabilitiesMortgage,
    RuleToken.NetworthLiabilitiesLineCredit,
    RuleToken.NetworthLiabilitiesOther,
  ],
} as const;

export type NetWorthField = keyof typeof formFieldsConfig;
export type NetWorthPart = (typeof formFieldsConfig)[NetWorthField][number];

/** In the order in which they are asked. */
export const netWorthFields = [
  RuleToken.NetworthLiquidAssets,
  RuleToken.NetworthFixedAssets,
  RuleToken.NetworthLiabilities,
] as const satisfies readonly NetWorthField[];

export const netWorthIcons = {
  [RuleToken.NetworthLiquidAssets]: 'LiquidAssets',
  [RuleToken.NetworthFixedAssets]: 'FixedAssets',
  [RuleToken.NetworthLiabilities]: 'Liabilities',
} as const;

const emptyParts = (field: NetWorthField) =>
  Object.fromEntries(formFieldsConfig[field].map((part) => [part, '']));

/** No amount has been given yet. */
export const initialValues: Readonly<Record<NetWorthField, { [Part in NetWorthPart]?: string }>> = {
  [RuleToken.NetworthLiquidAssets]: emptyParts(RuleToken.NetworthLiquidAssets),
  [RuleToken.NetworthFixedAssets]: emptyParts(RuleToken.NetworthFixedAssets),
  [RuleToken.NetworthLiabilities]: emptyParts(RuleToken.NetworthLiabilities),
};
