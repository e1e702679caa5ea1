import { Box } from '@tolvar/common-kit';
import { LOCALES, t } from '../../locales/keys';
import type { SmartScoreDTO } from '../replies';
import { formatPercent, inPercent } from '../verdicts';
import { Explained, Note, useCard, Verdict } from './parts';

const FUNDAMENTALS_ID = {
  EQUITY: 'fundamentals-equity',
  ASSET_GROWTH: 'fundamentals-asset-growth',
} as const;

type Props = Pick<SmartScoreDTO, 'fundamentalsReturnOnEquity' | 'fundamentalsAssetGrowth'> & {
  parentId: string;
  disabledFundamentalsAssetGrowthView?: boolean;
};

function useFundamentals({ fundamentalsReturnOnEquity, fundamentalsAssetGrowth }: Props) {
  const card = useCard();
  const { red, green, text } = card.colors;
  const colorOf = (percent = 0) => (percent > 0 ? green.lvl4 : percent < 0 ? red.lvl4 : text);
  const returnOnEquity = inPercent(fundamentalsReturnOnEquity);
  const assetGrowth = inPercent(fundamentalsAssetGrowth);
  return {
    ...card,
    returnOnEquity,
    returnColor: colorOf(returnOnEquity),
    assetGrowth,
    growthColor: colorOf(assetGrowth),
  };
}

export function Fundamentals(props: Props) {
  const { parentId, disabledFundamentalsAssetGrowthView = false } = props;
  const { colors, ...fundamentals } = useFundamentals(props);
  const { EQUITY, ASSET_GROWTH } = FUNDAMENTALS_ID;
  return (
    <Box>
      <Verdict parentId={parentId} id={EQUITY} color={fundamentals.returnColor}>
        {formatPercent(fundamentals.returnOnEquity)}
      </Verdict>
      {!disabledFundamentalsAssetGrowthView && (
        <>
          <Explained
            parentId={parentId}
            id="asset-growth"
            hint={LOCALES.education.tipRanks.analyst.fundActivity}
          >
            <Note parentId={parentId} id={ASSET_GROWTH} color={colors.textSecondary}>
              {t(LOCALES.tipRanks.analyst.fundamentals.assetGrowth)}
            </Note>
          </Explained>
          <Verdict parentId={parentId} id={ASSET_GROWTH} color={fundamentals.growthColor}>
            {formatPercent(fundamentals.assetGrowth)}
          </Verdict>
        </>
      )}
    </Box>
  );
}
