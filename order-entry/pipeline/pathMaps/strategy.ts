import { OrderMode } from '../../model/enums';
import type { UpdateFieldMapVariation } from '../../model/rows';

export const StrategyPropsUpdateFieldMapVariations: readonly UpdateFieldMapVariation[] = [
  {
    case: 'what each leg may hold depends on the strategy and on the other legs',
    decl: { path: ['strategyType', 'legs'], orderMode: OrderMode.Strategy },
    renderFn: (_, { isModify }) => ['strategyLegs', ...(isModify ? ['openQuantity'] : [])],
  },
];
