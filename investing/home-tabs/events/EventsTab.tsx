import { Box, getTestId, getTestIdProps, SpinnerBox, useAppTheme } from '@tolvar/common-kit';
import type { AccountOption } from '@tolvar/common-kit/accounts';
import { List } from '@tolvar/common-kit/lists';
import { Bubble } from '../../components/bubbles/Bubble';
import { bubbleBorderRadius } from '../../components/bubbles/spacing';
import { LOCALES, t } from '../../locales/keys';
import { ErrorContainer, LIST_ERROR_TEST_ID } from '../list/ErrorContainer';
import { IconText } from '../list/IconText';
import { tabListStyles } from '../list/styles';
import { TabChipGroup } from '../list/TabChipGroup';
import { TabListFooter } from '../list/TabListFooter';
import { AboutEvents } from './AboutEvents';
import { MarketEvent, MarketEventSectionHeaderPure } from './MarketEvent';
import { EVENTS_TAB_TEST_ID, useEventsTab } from './useEventsTab';

const ROW_HEIGHT = 74;

const { error: errorText } = LOCALES.screens.home.pinnedTabsArea.events;
const texts = LOCALES.screens.events;

export function EventsTab({ account }: { account: AccountOption }) {
  const { rows, ...tab } = useEventsTab({ account });
  const { grey } = useAppTheme().colors;
  const id = account.isAllAccounts ? undefined : account.key;
  const eventId = (index: number) =>
    getTestId({ baseId: EVENTS_TAB_TEST_ID.MARKET_EVENT, index, id });
  const footer = (
    <TabListFooter
      linkText={t(texts.about)}
      onLinkPress={tab.onAbout}
      testID={getTestId({ baseId: EVENTS_TAB_TEST_ID.ABOUT_EVENTS, id })}
    />
  );
  return (
    <>
      <Box style={tabListStyles.container}>
        <ErrorContainer text={t(errorText)} error={tab.error} FooterComponent={footer}>
          <Box pt={4}>
            <TabChipGroup
              options={tab.chips}
              value={tab.selectedChipId}
              onPress={tab.onSelectChip}
              scrollViewRef={tab.scrollViewRef}
              parentId={getTestId({ baseId: EVENTS_TAB_TEST_ID.CHIP, id })}
            />
          </Box>
          <Box {...getTestIdProps({ baseId: EVENTS_TAB_TEST_ID.SCROLL_VIEW, id })}>
            <List
              key={tab.selectedChipId}
              rows={rows}
              rowHeight={ROW_HEIGHT}
              renderRow={({ item, title, index, isLast }) => (
                <Box key={`${item.event.id}${index}`}>
                  {title && (
                    <MarketEventSectionHeaderPure
                      title={title}
                      index={index}
                      textColor={grey.lvl6}
                      testID={getTestId({
                        baseId: EVENTS_TAB_TEST_ID.MARKET_EVENT_HEADER,
                        index,
                        id,
                      })}
                    />
                  )}
                  <Bubble
                    nested
                    py={12}
                    mb={0}
                    borderRadius={0}
                    btlr={title && bubbleBorderRadius}
                    btrr={title && bubbleBorderRadius}
                    bblr={isLast && bubbleBorderRadius}
                    bbrr={isLast && bubbleBorderRadius}
                  >
                    <MarketEvent
                      item={item}
                      index={index}
                      onPress={tab.onEventPress}
                      testID={eventId(index)}
                    />
                  </Bubble>
                </Box>
              )}
            />
          </Box>
          {!rows.length && tab.isLoading && (
            <SpinnerBox size="medium" alignItems="center" my={40} />
          )}
          {!rows.length && !tab.isLoading && tab.hasFailed && (
            <IconText
              icon="infoOutline"
              text={t(errorText)}
              textID={LIST_ERROR_TEST_ID.TEXT}
              mt={64}
            />
          )}
          {!rows.length && !tab.isLoading && !tab.hasFailed && (
            <IconText
              icon="date"
              text={t(tab.isPositionsChipSelected ? texts.emptyPositions : texts.emptyWatchlists)}
              textID={getTestId({ baseId: EVENTS_TAB_TEST_ID.NO_EVENTS_TEXT, id })}
              mt={64}
            />
          )}
          <Box style={tabListStyles.footerContainer}>{footer}</Box>
        </ErrorContainer>
      </Box>
      <AboutEvents ref={tab.aboutEventsRef} />
    </>
  );
}
