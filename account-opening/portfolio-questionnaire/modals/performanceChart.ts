import { momentET, NAME_FORMAT } from '@tolvar/common-kit';
import { type FadingLineChartProps, getDefaultChartProps } from '@tolvar/common-kit/charts';
import type { Palette } from '@tolvar/design-system';
import { IS_ANDROID } from '@tolvar/platform/os';

/** `performance` is the growth since the first point: 0.25 means a quarter more. */
type Point = { date: string; performance: number };

/** In dollars. */
const DEPOSIT_EXAMPLE = 10_000;
/** Free room under the lowest value, in percent of all values. */
const BOTTOM_CHART_OFFSET = 10;

export const getHistoricalPerformanceValue = (performance: number) =>
  DEPOSIT_EXAMPLE + performance * DEPOSIT_EXAMPLE;

/** The chart's `valueFormatter` is a list: one label for each point. */
const getValueFormatter = (points: readonly Point[]) =>
  points.map(({ date }) => momentET(date).format(NAME_FORMAT.FULL_YEAR));

/** The value of the example deposit over the years. */
export function getPerformanceChart(
  points: readonly Point[],
  colors: Palette,
): FadingLineChartProps {
  const { config, viewPortOffsets, xAxis, yAxis } = getDefaultChartProps(colors);
  const values = points.map(({ performance }) => getHistoricalPerformanceValue(performance));
  return {
    dataSets: [{ values, config }],
    viewPortOffsets: { ...viewPortOffsets, bottom: 20 },
    yAxis: {
      ...yAxis,
      left: {
        enabled: false,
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
