import { Box, formatMoney } from '@tolvar/common-kit';
import { LOCALES, t, textOf } from '../../locales/keys';
import type { SmartScoreDTO } from '../replies';
import { getConsensusColor } from '../verdicts';
import { Explained, Note, useCard, Verdict } from './parts';

const RATING_ID = {
  STATUS: 'rating-status',
  PRICE_TITLE: 'rating-price-title',
  PRICE_VALUE: 'rating-price-value',
} as const;

const texts = LOCALES.tipRanks.analyst.ratings;
const hints = LOCALES.education.tipRanks.analyst.analystRatings;

type Props = Pick<SmartScoreDTO, 'analystConsensus' | 'priceTarget'> & { parentId: string };

function useAnalystRating({ analystConsensus }: Props) {
  const card = useCard();
  return { ...card, consensusColor: getConsensusColor(card.colors, analystConsensus) };
}

export function AnalystRating(props: Props) {
  const { analystConsensus, priceTarget, parentId } = props;
  const { colors, consensusColor } = useAnalystRating(props);
  return (
    <Box>
      <Verdict parentId={parentId} id={RATING_ID.STATUS} color={consensusColor}>
        {textOf(texts.consensus, analystConsensus, '--')}
      </Verdict>
      <Explained parentId={parentId} id="consensus" hint={hints.averagePriceTarget}>
        <Note parentId={parentId} id={RATING_ID.PRICE_TITLE}>
          {t(texts.averagePrice)}
        </Note>
      </Explained>
      <Note parentId={parentId} id={RATING_ID.PRICE_VALUE} color={colors.text}>
        {formatMoney(priceTarget)}
      </Note>
    </Box>
  );
}
