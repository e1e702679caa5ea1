import { DateHelper } from '../helpers/DateHelper';
import { OrderConstants } from '../model/constants';
import { OrderMode, QuantityMode } from '../model/enums';
import type { OrderEntryFields, OrderEntrySymbol, OrderStateContext } from '../model/types';
import { BasicFieldBuilder } from './BasicFieldBuilder';
import { DollarFieldBuilder } from './DollarFieldBuilder';
import { DurationFieldBuilder } from './DurationFieldBuilder';
import { OrderTypeFieldBuilder } from './OrderTypeFieldBuilder';
import { QuantityModeFieldBuilder } from './QuantityModeFieldBuilder';
import { RoutingFieldBuilder } from './RoutingFieldBuilder';

/** What a field builder needs of the state manager. */
export type ContextSource = { getCurrentContext(): OrderStateContext };

/** The rules that a new order starts from. */
export class OrderFieldBuilder {
  constructor(
    protected readonly symbol: OrderEntrySymbol | null | undefined,
    protected readonly orderMode: OrderMode,
    protected readonly stateManager: ContextSource,
  ) {}

  buildDefaultFields(): OrderEntryFields {
    return {
      ...this.buildRoutingRules(),
      ...this.buildSymbolRules(),
      ...this.buildActionRules(),
      ...this.buildDurationRules(),
      ...this.buildQuantityRules(),
      ...this.buildQuantityModeRules(),
      ...this.buildOrderTypeRules(),
      ...this.buildDollarRules(),
    };
  }

  buildRoutingRules(): OrderEntryFields {
    const symbol = this.stateManager.getCurrentContext().getCurrentSymbol();
    return {
      route: RoutingFieldBuilder.buildRouteFieldRules(symbol),
      subRoute: RoutingFieldBuilder.buildSubRouteFieldRules(symbol),
    };
  }

  buildSymbolRules(): OrderEntryFields {
    return {
      symbol: BasicFieldBuilder.buildSymbolRules({
        required: true,
        initialValueUuid: this.symbol?.symbolUuid,
        initialValueListingMarket: this.symbol?.listingMarket,
        initialValueMinTicks: this.symbol?.minTicks,
        initialValueRoutes: this.symbol?.routes,
        initialValueSubRoutes: this.symbol?.subRoutes,
        multiplier: this.symbol?.multiplier,
      }),
    };
  }

  buildActionRules(): OrderEntryFields {
    return { action: BasicFieldBuilder.buildDefaultActionRules({ required: true }) };
  }

  buildDurationRules(): OrderEntryFields {
    return { duration: DurationFieldBuilder.buildDefaultDurationRules({ readOnly: false }) };
  }

  buildQuantityRules(): OrderEntryFields {
    return {
      quantity: BasicFieldBuilder.buildDefaultQuantityRules({
        required: true,
        min: OrderConstants.Quantity.min[this.orderMode],
        max: OrderConstants.Quantity.max[this.orderMode],
      }),
    };
  }

  buildQuantityModeRules(): OrderEntryFields {
    const allowed =
      this.orderMode === OrderMode.Strategy ? [] : [QuantityMode.Quantity, QuantityMode.Dollar];
    return { quantityMode: QuantityModeFieldBuilder.buildDefaultQuantityModeRules({}, allowed) };
  }

  buildDollarRules(): OrderEntryFields {
    return { dollarValue: DollarFieldBuilder.buildDefaultDollarRules({ hideOnUi: true }) };
  }

  buildOrderTypeRules(): OrderEntryFields {
    return {
      orderType: OrderTypeFieldBuilder.buildDefaultOrderTypeRules(this.symbol, this.orderMode),
    };
  }

  buildGoodTillDateRules(): OrderEntryFields {
    return {
      goodTillDate: OrderTypeFieldBuilder.buildDateRules({
        required: true,
        weekendIsNotAllowed: true,
        dateRange: DateHelper.getDefaultGoodTillDateRange(),
      }),
    };
  }
}
