import { Box } from '@tolvar/common-kit';
import { LOCALES, t, textOf } from '../../locales/keys';
import type { SmartScoreDTO } from '../replies';
import { FundTrend, formatNumberWithMantissa, getFundTrendColor } from '../verdicts';
import { Explained, Note, useCard, Verdict } from './parts';

const FUND_ACTIVITY_ID = {
  STATUS: 'hedge-fund-activity-status',
  NUMBER_OF_SHARES: 'hedge-fund-activity-number-of-shares',
} as const;

const ARROWS: Record<string, string> = {
  [FundTrend.Increased]: 'dropArrowUp',
  [FundTrend.Decreased]: 'dropArrowDown',
};

const texts = LOCALES.tipRanks.analyst.fundActivity;

type Props = Pick<SmartScoreDTO, 'hedgeFundTrend' | 'hedgeFundTrendValue'> & { parentId: string };

function useHedgeFundActivity({ hedgeFundTrend }: Props) {
  const card = useCard();
  const arrow = ARROWS[hedgeFundTrend ?? ''];
  return {
    ...card,
    trendColor: getFundTrendColor(card.colors, hedgeFundTrend),
    icon: arrow ? { name: arrow, size: 30 } : undefined,
  };
}

export function HedgeFundActivity(props: Props) {
  const { hedgeFundTrend, hedgeFundTrendValue, parentId } = props;
  const { trendColor, icon } = useHedgeFundActivity(props);
  return (
    <Box>
      <Verdict parentId={parentId} id={FUND_ACTIVITY_ID.STATUS} color={trendColor} icon={icon}>
        {textOf(texts.trend, hedgeFundTrend, '--')}
      </Verdict>
      <Explained
        parentId={parentId}
        id="asset-growth"
        hint={LOCALES.education.tipRanks.analyst.hedgeFund.changesLastQuarter}
      >
        <Note parentId={parentId} id={FUND_ACTIVITY_ID.NUMBER_OF_SHARES}>
          {t(texts.lastQuoterShares, { value: formatNumberWithMantissa(hedgeFundTrendValue) })}
        </Note>
      </Explained>
    </Box>
  );
}
