import { Box } from '@tolvar/common-kit';
import { LOCALES, t, textOf } from '../../locales/keys';
import type { SmartScoreDTO } from '../replies';
import { formatNumberWithMantissa, getTrendColor } from '../verdicts';
import { Explained, Note, useCard, Verdict } from './parts';

const INSIDER_ID = {
  STATUS: 'insider-activity-status',
  QUOTER_SUM: 'insider-activity-quoter-sum',
} as const;

const texts = LOCALES.tipRanks.analyst.insiderActivity;

type Props = Pick<SmartScoreDTO, 'insiderTrend' | 'insidersLast3MonthsSum'> & { parentId: string };

function useInsiderActivity({ insiderTrend }: Props) {
  const card = useCard();
  return { ...card, trendColor: getTrendColor(card.colors, insiderTrend) };
}

export function InsiderActivity(props: Props) {
  const { insiderTrend, insidersLast3MonthsSum, parentId } = props;
  const { trendColor } = useInsiderActivity(props);
  return (
    <Box>
      <Verdict parentId={parentId} id={INSIDER_ID.STATUS} color={trendColor}>
        {textOf(texts.trend, insiderTrend, '--')}
      </Verdict>
      <Explained
        parentId={parentId}
        id="asset-growth"
        hint={LOCALES.education.tipRanks.analyst.insiderActivity.threeMonthCange}
      >
        <Note parentId={parentId} id={INSIDER_ID.QUOTER_SUM}>
          {typeof insidersLast3MonthsSum === 'number'
            ? t(texts.changesInLastQuoter, {
                value: formatNumberWithMantissa(insidersLast3MonthsSum),
              })
            : t(texts.noData)}
        </Note>
      </Explained>
    </Box>
  );
}
