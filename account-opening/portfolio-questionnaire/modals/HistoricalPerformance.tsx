import {
  Box,
  formatMoney,
  ModalFooter,
  ModalScrollScreen,
  momentET,
  TypographyBox,
  useAppTheme,
  useModalScreen,
  useThrottled,
} from '@tolvar/common-kit';
import type { SelectEvent } from '@tolvar/common-kit/charts';
import { Accordion, Button } from '@tolvar/design-system';
import { IS_ANDROID } from '@tolvar/platform/os';
import { useMemo, useState } from 'react';
import { useLogScreenNameAnalytics } from '../../analytics';
import { LineChart } from '../../info';
import { LOCALES, t } from '../../locales/keys';
import { usePortfolioValues } from '../state/portfolioValues';
import { getHistoricalPerformanceValue, getPerformanceChart } from './performanceChart';

const texts = LOCALES.portfolioQuestionnaire.historicalPerformance;

const baseId = 'oaa-recommended-historical-performance';
export const HISTORICAL_PERFORMANCE_ID = {
  MODAL: `${baseId}-modal`,
  SELECTED_DATE: `${baseId}-selected-date`,
  SELECTED_VALUE: `${baseId}-selected-value`,
  ACCORDION_ITEM: `${baseId}-accordion-item`,
  RETURN_TITLE: `${baseId}-return-title`,
  RETURN_VALUE: `${baseId}-return-value`,
  CLOSE_BUTTON: `${baseId}-close-button`,
} as const;
const ids = HISTORICAL_PERFORMANCE_ID;

/** Shown before the client touches the chart, and when a selection ends. */
const DEFAULT_CHART_INDEX = 0;
const MILLISECONDS_BETWEEN_SELECTIONS = 100;

/** What a deposit would have become in the recommended portfolio. */
export function HistoricalPerformance() {
  const { closeModal, activeItem, chart, portfolioReturnsData, swipeEnabled, ...selection } =
    useHistoricalPerformance();
  const { grey } = useAppTheme().colors;
  return (
    <ModalScrollScreen
      contentTitle={t(texts.title)}
      onClose={closeModal}
      scrollEnabled={swipeEnabled || !IS_ANDROID}
      FooterComponent={
        <ModalFooter>
          <Button title={t(LOCALES.common.close)} onPress={closeModal} testID={ids.CLOSE_BUTTON} />
        </ModalFooter>
      }
      testID={ids.MODAL}
    >
      <TypographyBox>{t(texts.description)}</TypographyBox>
      <Box height={110} justifyContent="center">
        {activeItem && (
          <>
            <TypographyBox color={grey.lvl6} testID={ids.SELECTED_DATE}>
              {activeItem.date}
            </TypographyBox>
            <TypographyBox variant="DisplayXL" testID={ids.SELECTED_VALUE}>
              {activeItem.value}
            </TypographyBox>
          </>
        )}
      </Box>
      <Box height={215} mb={24}>
        {chart && (
          <LineChart {...chart} {...selection} dragEnabled={!swipeEnabled} style={{ flex: 1 }} />
        )}
      </Box>
      {portfolioReturnsData.map(({ title, items }, index) => (
        <Accordion
          key={title}
          isInitiallyOpen
          title={title}
          testID={`${ids.ACCORDION_ITEM}-${index}`}
        >
          {items.map((item, row) => (
            <ReturnRow key={item.title} {...item} row={row} />
          ))}
        </Accordion>
      ))}
    </ModalScrollScreen>
  );
}

type ReturnRowProps = {
  title: string;
  /** In percent. */
  value: number;
  row: number;
};

function ReturnRow({ title, value, row }: ReturnRowProps) {
  const { grey } = useAppTheme().colors;
  return (
    <Box flexDirection="row" py={4}>
      <TypographyBox testID={`${ids.RETURN_TITLE}-${row}`}>{title}</TypographyBox>
      <Box flex={1} mx={8} aria-hidden>
        <TypographyBox numberOfLines={1} ellipsizeMode="clip" color={grey.lvl4}>
          {'-'.repeat(100)}
        </TypographyBox>
      </Box>
      <TypographyBox testID={`${ids.RETURN_VALUE}-${row}`}>{`${value}%`}</TypographyBox>
    </Box>
  );
}

export function useHistoricalPerformance() {
  const { colors } = useAppTheme();
  const { closeModal } = useModalScreen();
  useLogScreenNameAnalytics();
  const { performanceData, portfolioReturnsData } = usePortfolioValues();
  const chart = useMemo(
    () => performanceData && getPerformanceChart(performanceData, colors),
    [performanceData, colors],
  );

  const [selectedIndex, setSelectedIndex] = useState(DEFAULT_CHART_INDEX);
  const select = useThrottled(setSelectedIndex, MILLISECONDS_BETWEEN_SELECTIONS);
  const point = performanceData?.[selectedIndex];
  const activeItem = point && {
    value: formatMoney(getHistoricalPerformanceValue(point.performance), {
      showCurrency: true,
      mantissa: 0,
    }),
    date: momentET(point.date).format('MMMM DD, YYYY'),
  };

  // After a long press, dragging selects points instead of scrolling the page.
  const [swipeEnabled, setSwipeEnabled] = useState(true);

  return {
    closeModal,
    chart,
    portfolioReturnsData,
    activeItem,
    spoken: {
      label: t(texts.title),
      position: selectedIndex,
      value: activeItem && `${activeItem.date}, ${activeItem.value}`,
    },
    onSelect: ({ nativeEvent: { x } }: SelectEvent) => select(x || DEFAULT_CHART_INDEX),
    swipeEnabled,
    onLongPress: () => setSwipeEnabled(false),
    onPressOut: () => setSwipeEnabled(true),
  };
}
