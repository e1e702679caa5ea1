export { FadingLineChart, type FadingLineChartProps } from './FadingLineChart';
export { LineChart, type LineChartProps } from './LineChart';
export {
  type ChartPoint,
  getDefaultChartProps,
  getMaximumPointsLength,
  getZoom,
  type LimitLine,
  type LineConfig,
  type LineDataSet,
  type XAxis,
  type YAxis,
} from './settings';
export type { SelectEvent } from './useSelection';
