import {
  Box,
  formatMoney,
  ModalFooter,
  ModalScrollScreen,
  momentET,
  NAME_FORMAT,
  TypographyBox,
  useAppTheme,
  useModalScreen,
  useThrottled,
} from '@tolvar/common-kit';
import { getDefaultChartProps, type SelectEvent } from '@tolvar/common-kit/charts';
import { Accordion, Button, type Palette } from '@tolvar/design-system';
import { IS_ANDROID } from '@tolvar/platform/os';
import { useMemo, useState } from 'react';
import { useLogScreenNameAnalytics } from '../../analytics';
import { LineChart } from '../../info';
import { LOCALES, t } from '../../locales/keys';
import { usePortfolioValues } from '../state/portfolioValues';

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

/** Shown before the client touches the chart, and when a selection ends. */
const DEFAULT_CHART_INDEX = 0;
/** In dollars. */
const DEPOSIT_EXAMPLE = 10_000;
/** Free room under the lowest value, in percent of all values. */
const BOTTOM_CHART_OFFSET = 10;
const CHART_HEIGHT = 215;
const SELECTION_HEIGHT = 110;
/** In milliseconds, between two selections. */
const PAUSE = 100;

type Point = { date: string; performance: number };

export const getHistoricalPerformanceValue = (performance: number) =>
  DEPOSIT_EXAMPLE + performance * DEPOSIT_EXAMPLE;

const getValueFormatter = (points: readonly Point[] = []) =>
  points.map(({ date }) => momentET(date).format(NAME_FORMAT.FULL_YEAR));

function getChartProps(colors: Palette, points: readonly Point[] = []) {
  const { viewPortOffsets, xAxis, yAxis } = getDefaultChartProps(colors);
  return {
    viewPortOffsets: { ...viewPortOffsets, bottom: 20 },
    yAxis: {
      ...yAxis,
      left: {
        enabled: false as const,
        spaceBottom: IS_ANDROID ? BOTTOM_CHART_OFFSET : BOTTOM_CHART_OFFSET / 100,
      },
    },
    xAxis: {
      ...xAxis,
      enabled: true,
      textColor: colors.grey.lvl6,
      labelCount: points.length,
      valueFormatter: getValueFormatter(points),
    },
  };
}

/** What a deposit would have become in the recommended portfolio. */
export function HistoricalPerformance() {
  const { closeModal, activeItem, chart, ...performance } = useHistoricalPerformance();
  const { grey } = useAppTheme().colors;
  const ids = HISTORICAL_PERFORMANCE_ID;
  return (
    <ModalScrollScreen
      contentTitle={t(texts.title)}
      onClose={closeModal}
      scrollEnabled={performance.swipeEnabled || !IS_ANDROID}
      FooterComponent={
        <ModalFooter>
          <Button title={t(LOCALES.common.close)} onPress={closeModal} testID={ids.CLOSE_BUTTON} />
        </ModalFooter>
      }
      testID={ids.MODAL}
    >
      <TypographyBox>{t(texts.description)}</TypographyBox>
      <Box height={SELECTION_HEIGHT} justifyContent="center">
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
      <Box height={CHART_HEIGHT} mb={24}>
        {chart && (
          <LineChart
            {...chart}
            style={{ flex: 1 }}
            spoken={performance.spoken}
            dragEnabled={!performance.swipeEnabled}
            onSelect={performance.onSelect}
            onLongPress={performance.onLongPress}
            onPressOut={performance.onPressOut}
          />
        )}
      </Box>
      {performance.portfolioReturnsData.map(({ title, items }, index) => (
        <Accordion
          key={title}
          isInitiallyOpen
          title={title}
          testID={`${ids.ACCORDION_ITEM}-${index}`}
        >
          {items.map((item, row) => (
            <Box key={item.title} flexDirection="row" py={4}>
              <TypographyBox testID={`${ids.RETURN_TITLE}-${row}`}>{item.title}</TypographyBox>
              <Leader />
              <TypographyBox
                testID={`${ids.RETURN_VALUE}-${row}`}
              >{`${item.value}%`}</TypographyBox>
            </Box>
          ))}
        </Accordion>
      ))}
    </ModalScrollScreen>
  );
}

const LEADER = '-'.repeat(100);

const Leader = () => (
  <Box flex={1} mx={8} aria-hidden>
    <TypographyBox numberOfLines={1} ellipsizeMode="clip" color={useAppTheme().colors.grey.lvl4}>
      {LEADER}
    </TypographyBox>
  </Box>
);

export function useHistoricalPerformance() {
  const { colors } = useAppTheme();
  const { closeModal } = useModalScreen();
  useLogScreenNameAnalytics();
  const { performanceData, portfolioReturnsData } = usePortfolioValues();
  const [selectedIndex, setSelectedIndex] = useState(DEFAULT_CHART_INDEX);
  const [swipeEnabled, setSwipeEnabled] = useState(true);
  const select = useThrottled(setSelectedIndex, PAUSE);

  const chart = useMemo(() => {
    if (!performanceData) return undefined;
    const values = performanceData.map(({ performance }) =>
      getHistoricalPerformanceValue(performance),
    );
    const { config } = getDefaultChartProps(colors);
    return { ...getChartProps(colors, performanceData), dataSets: [{ values, config }] };
  }, [colors, performanceData]);

  const point = performanceData?.[selectedIndex];
  const activeItem = point && {
    value: formatMoney(getHistoricalPerformanceValue(point.performance), {
      showCurrency: true,
      mantissa: 0,
    }),
    date: momentET(point.date).format('MMMM DD, YYYY'),
  };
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
    swipeEnabled,
    onSelect: ({ nativeEvent: { x } }: SelectEvent) => select(x || DEFAULT_CHART_INDEX),
    onLongPress: () => setSwipeEnabled(false),
    onPressOut: () => setSwipeEnabled(true),
  };
}
