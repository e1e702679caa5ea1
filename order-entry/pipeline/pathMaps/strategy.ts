import { OrderMode } from '../../model/enums';
import type { UpdateFieldMapVariation } from '../../model/rows';

export const StrategyPropsUpdateFieldMapVariations: readonly UpdateFieldMapVariation[] = [
  {
    case: 'what each leg may hold depends on the strategy and on the other legs',
    decl: { path: ['strategyType', 'legs'], orderMode: OrderMode.Strategy },
    renderFn: (_, { isModify }) => ['strategyLegs', ...(isModify ? ['openQuantity'] : [])],
  },
  {
    case: 'the market of another security has its own strategies, order types and durations',
    decl: { path: 'symbol', orderMode: OrderMode.Strategy, isModify: false },
    renderFn: () => ['strategyType', 'orderType', 'duration', 'route', 'subRoute'],
  },
];
