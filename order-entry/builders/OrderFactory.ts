import { LogHelper } from '../helpers/LogHelper';
import { LogLevel, OrderMode, SpecialBuildersKeyNames } from '../model/enums';
import { ErrorMessage } from '../model/errorCodes';
import type { StateManager } from '../state/StateManager';
import { AttachBracketOrderBuilder } from './AttachBracketOrderBuilder';
import { OptionOrderBuilder } from './OptionOrderBuilder';
import type { OrderBuilder } from './OrderBuilder';
import { StockOrderBuilder } from './StockOrderBuilder';
import { StrategyOrderBuilder } from './StrategyOrderBuilder';

export type OrderBuilderKey = OrderMode | SpecialBuildersKeyNames;
type OrderBuilderClass = new (stateManager: StateManager) => OrderBuilder;

const ORDER_BUILDER: ReadonlyMap<unknown, OrderBuilderClass> = new Map<unknown, OrderBuilderClass>([
  [OrderMode.Stock, StockOrderBuilder],
  [OrderMode.Option, OptionOrderBuilder],
  [OrderMode.Strategy, StrategyOrderBuilder],
  [SpecialBuildersKeyNames.AttachBO, AttachBracketOrderBuilder],
]);

/** Makes the builder of each mode once, and keeps it for as long as the order form is open. */
export class OrderFactory {
  private readonly orderBuilderInstances = new Map<unknown, OrderBuilder>();

  getBuilder(key: OrderBuilderKey | null | undefined, stateManager: StateManager): OrderBuilder {
    const known = key && this.orderBuilderInstances.get(key);
    if (known) return known;

    const BuilderClass = ORDER_BUILDER.get(key);
    if (!BuilderClass) {
      const code = ErrorMessage.orderMode.NOT_SUPPORTED;
      LogHelper.log(`OrderFactory > ${code}: '${key}'`, LogLevel.ERROR);
      throw new Error(code);
    }
    const builder = new BuilderClass(stateManager);
    LogHelper.log(`OrderFactory > Created instance of ${BuilderClass.name}OrderFactory`);
    this.orderBuilderInstances.set(key, builder);
    return builder;
  }
}
