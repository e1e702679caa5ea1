import { useAppTheme } from '@tolvar/common-kit';

/** The kinds of assets that a portfolio is made of, as the firm names them. */
export const assetGroup = {
  CanadianEquity: 'CanadianEquity',
  USEquity: 'USEquity',
  InternationalEquity: 'InternationalEquity',
  FixedIncome: 'FixedIncome',
  Cash: 'Cash',
  Other: 'Other',
} as const;

export type AssetGroup = keyof typeof assetGroup;

export const isAssetGroup = (group?: string): group is AssetGroup =>
  group !== undefined && Object.hasOwn(assetGroup, group);

/** The colour of each kind, the same in rows and in charts. */
export function useAssetAllocationColors() {
  const { green, grey, yellow } = useAppTheme().colors;
  const colors: Record<AssetGroup, string> = {
    CanadianEquity: green.lvl5,
    USEquity: green.lvl4,
    InternationalEquity: green.lvl2,
    FixedIncome: grey.lvl7,
    Cash: grey.lvl5,
    Other: yellow.lvl2,
  };
  return {
    getAssetAllocationColor: (group?: string) => (isAssetGroup(group) ? colors[group] : undefined),
  };
}
