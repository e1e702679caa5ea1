import { Box } from '@tolvar/common-kit';
import { LOCALES, t, textOf } from '../../locales/keys';
import type { SmartScoreDTO } from '../replies';
import { formatPercent, inPercent } from '../verdicts';
import { getMood } from './moodIcon';
import { Explained, useCard, Verdict } from './parts';
import { SharesNote } from './SharesNote';

const NEWS_SENTIMENT_ID = {
  STATUS: 'news-sentiment-status',
  BULLISH: 'news-sentiment-bullish',
  BEARISH: 'news-sentiment-bearish',
} as const;

const texts = LOCALES.tipRanks.analyst.newsSentiment;
const hints = LOCALES.education.tipRanks.analyst.newsSentiment;

type Props = Pick<
  SmartScoreDTO,
  'newsSentiment' | 'newsSentimentsBullishPercent' | 'newsSentimentsBearishPercent'
> & {
  parentId: string;
  disabledNewsSentimentsBullishPercentView?: boolean;
  disabledNewsSentimentsBearishPercentView?: boolean;
};

function useNewsSentiment(props: Props) {
  const card = useCard();
  return {
    ...card,
    mood: getMood(card.colors, props.newsSentiment),
    bullish: formatPercent(inPercent(props.newsSentimentsBullishPercent)),
    bearish: formatPercent(inPercent(props.newsSentimentsBearishPercent)),
  };
}

export function NewsSentiment(props: Props) {
  const { parentId, newsSentiment } = props;
  const { rowGap, mood, bullish, bearish } = useNewsSentiment(props);
  return (
    <Box>
      <Verdict parentId={parentId} id={NEWS_SENTIMENT_ID.STATUS} {...mood}>
        {textOf(texts.consensus, newsSentiment, '--')}
      </Verdict>
      {!props.disabledNewsSentimentsBullishPercentView && (
        <Explained parentId={parentId} id="bullish" hint={hints.bullish}>
          <SharesNote parentId={parentId} id={NEWS_SENTIMENT_ID.BULLISH} highlights={[bullish]}>
            {t(texts.bullish, { percent: bullish })}
          </SharesNote>
        </Explained>
      )}
      {!props.disabledNewsSentimentsBearishPercentView && (
        <Box mt={rowGap}>
          <Explained parentId={parentId} id="bearish" hint={hints.bearish}>
            <SharesNote parentId={parentId} id={NEWS_SENTIMENT_ID.BEARISH} highlights={[bearish]}>
              {t(texts.bearish, { percent: bearish })}
            </SharesNote>
          </Explained>
        </Box>
      )}
    </Box>
  );
}
