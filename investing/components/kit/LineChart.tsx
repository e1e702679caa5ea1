import { FadingLineChart, type FadingLineChartProps } from '@tolvar/common-kit/charts';
import { useBubble } from '../bubbles/useBubble';

/** A line on the ground between the bubbles. */
export const LineChart = (props: FadingLineChartProps) => (
  <FadingLineChart ground={useBubble().bubbleUnderlayColor} {...props} />
);
