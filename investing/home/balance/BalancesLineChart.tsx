import { type ComponentProps, memo } from 'react';
import { LineChart } from '../../components/kit/LineChart';

type BalancesLineChartProps = ComponentProps<typeof LineChart> & {
  /** Whether a finger that moves selects points, once it has rested for a moment. */
  dragEnabled?: boolean;
};

/** A line that leaves swipes and scrolls to the page around it until a finger rests on it. */
export const BalancesLineChart = memo(function BalancesLineChart({
  dragEnabled = true,
  ...props
}: BalancesLineChartProps) {
  return <LineChart {...props} dragEnabled={dragEnabled} />;
});
