export {
  type ChartPoint,
  getDefaultChartProps,
  getMaximumPointsLength,
  getZoom,
  LineChart,
  type LineChartProps,
  type LineConfig,
  type LineDataSet,
} from './LineChart';
