export { FadingLineChart, type FadingLineChartProps } from './FadingLineChart';
export { LineChart } from './LineChart';
export {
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
