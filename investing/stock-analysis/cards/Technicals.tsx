import { Box } from '@tolvar/common-kit';
import { LOCALES, t, textOf } from '../../locales/keys';
import type { SmartScoreDTO } from '../replies';
import { formatPercent, getInvestorSentimentColor, inPercent } from '../verdicts';
import { Explained, Note, useCard, Verdict } from './parts';

const TECHNICALS_ID = {
  STATUS: 'technicals-status',
  CHANGE_TITLE: 'technicals-moment-change-title',
  CHANGE_VALUE: 'technicals-moment-change-value',
} as const;

const texts = LOCALES.tipRanks.analyst.technicals;

type Props = Pick<SmartScoreDTO, 'simpleMovingAverage' | 'technicalsTwelveMonthsMomentum'> & {
  parentId: string;
  disabledTechnicalsTwelveMonthsMomentumView?: boolean;
};

function useTechnicals({ simpleMovingAverage, technicalsTwelveMonthsMomentum }: Props) {
  const card = useCard();
  const { red, green, grey } = card.colors;
  const momentum = inPercent(technicalsTwelveMonthsMomentum);
  const momentumColor = momentum === undefined ? grey.lvl7 : momentum > 0 ? green.lvl4 : red.lvl4;
  const averageColor = getInvestorSentimentColor(card.colors, simpleMovingAverage);
  return { ...card, averageColor, momentum, momentumColor };
}

export function Technicals(props: Props) {
  const { simpleMovingAverage, parentId } = props;
  const { averageColor, momentum, momentumColor } = useTechnicals(props);
  return (
    <Box>
      <Verdict parentId={parentId} id={TECHNICALS_ID.STATUS} color={averageColor}>
        {textOf(texts.average, simpleMovingAverage, '--')}
      </Verdict>
      {!props.disabledTechnicalsTwelveMonthsMomentumView && (
        <>
          <Explained
            parentId={parentId}
            id="momentum"
            hint={LOCALES.education.tipRanks.analyst.technicals}
          >
            <Note parentId={parentId} id={TECHNICALS_ID.CHANGE_TITLE}>
              {t(texts.momentumChange)}
            </Note>
          </Explained>
          <Verdict parentId={parentId} id={TECHNICALS_ID.CHANGE_VALUE} color={momentumColor}>
            {formatPercent(momentum)}
          </Verdict>
        </>
      )}
    </Box>
  );
}
