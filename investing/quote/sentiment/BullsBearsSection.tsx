import { LoadingView } from '@tolvar/common-kit';
import { Toggle } from '@tolvar/design-system';
import { memo } from 'react';
import { Bubble } from '../../components/bubbles/Bubble';
import { BubbleTitle } from '../../components/bubbles/BubbleTitle';
import { LOCALES, t } from '../../locales/keys';
import { NoInsights } from './NoInsights';
import { SeekingAlphaCards } from './SeekingAlphaCards';
import { SeekingAlphaLogo } from './SeekingAlphaLogo';
import { useBullsBearsSection } from './useBullsBearsSection';

const baseId = 'bulls-bears-section';
const texts = LOCALES.seekingAlpha;

/** Why some authors would buy a security, and others wouldn't. */
export const BullsBearsSection = memo(function BullsBearsSection({
  symbol,
  parentId,
}: {
  symbol?: string;
  parentId?: string;
}) {
  const { isLoading, noDataAvailable, ...section } = useBullsBearsSection({ symbol });
  const idOf = (part: string) => `${parentId}-${baseId}-${part}`;
  const [bulls, bears] = section.seekingAlphaTabs;
  return (
    <>
      <BubbleTitle
        title={`${symbol ?? t(texts.symbol)} ${t(texts.title)}`}
        testID={`${baseId}-title`}
      >
        <SeekingAlphaLogo width={82} height={16} />
      </BubbleTitle>
      <Bubble>
        <LoadingView isLoading={isLoading} transparent parentId={`${baseId}-loading-view`}>
          {noDataAvailable ? (
            <NoInsights text={t(texts.error)} testID={`${baseId}-error`} />
          ) : (
            <>
              <Toggle
                variant="Alternate"
                leftValue={bulls}
                rightValue={bears}
                selectedValue={section.currentTab}
                onPress={section.handleSetCurrentTab}
                testingIDs={{
                  leftLabel: idOf('leftLabel'),
                  rightLabel: idOf('rightLabel'),
                  leftTouchable: idOf('leftTouchable'),
                  rightTouchable: idOf('rightTouchable'),
                }}
              />
              <SeekingAlphaCards
                symbol={symbol}
                isBullSay={section.isBullSay}
                data={section.insights}
              />
            </>
          )}
        </LoadingView>
      </Bubble>
    </>
  );
});
