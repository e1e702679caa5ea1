import { type ContextSource, OrderFieldBuilder } from '../fields/OrderFieldBuilder';
import { buildPlacedOrderRules } from '../fields/placedOrderRules';
import { RoutingFieldBuilder } from '../fields/RoutingFieldBuilder';
import {
  buildStrategyDurationRules,
  buildStrategyOrderTypeRules,
  buildStrategyTypeRules,
} from '../fields/strategyOrderRules';
import { OrderTypeHelper } from '../helpers/OrderTypeHelper';
import { StatusHelper } from '../helpers/StatusHelper';
import { SymbolHelper } from '../helpers/SymbolHelper';
import { type OrderMode, OrderType, Status } from '../model/enums';
import type {
  OrderEntryData,
  OrderEntryFields,
  OrderEntrySymbol,
  StrategyLeg,
} from '../model/types';
import { buildPlacedQuantityRules } from './placedQuantityRules';
import type { StrategyBuilder } from './StrategyBuilder';
import { StrategyOrderPriceFieldBuilder } from './StrategyOrderPriceFieldBuilder';
import { buildStrategyLegsRules } from './strategyLegsRule';

/** The rules that the modification of a strategy order starts from. */
export class ModifyStrategyOrderFieldBuilder extends OrderFieldBuilder {
  private readonly isStatusNotModifiable: boolean;

  constructor(
    symbol: OrderEntrySymbol | null | undefined,
    orderMode: OrderMode,
    private readonly modifyOrderData: OrderEntryData,
    private readonly strategyBuilder: StrategyBuilder,
    stateManager: ContextSource,
  ) {
    super(symbol, orderMode, stateManager);
    this.isStatusNotModifiable = StatusHelper.isStatusNotModifiable(modifyOrderData.status);
    strategyBuilder.IsModify = true;
    strategyBuilder.InitModificationData = modifyOrderData.legs ?? [];
  }

  override buildDefaultFields(legs: readonly StrategyLeg[] = []): OrderEntryFields {
    const { orderMode, status } = buildPlacedOrderRules(this.modifyOrderData);
    return {
      ...this.buildSymbolRules(),
      orderMode,
      ...this.buildRoutingRules(),
      ...this.buildDurationRules(),
      ...this.buildOrderTypeRules(),
      ...this.buildPricesRules(),
      ...this.buildStrategyTypeRules(),
      ...buildPlacedQuantityRules(this.modifyOrderData),
      status,
      ...this.buildStrategyLegRules(legs),
    };
  }

  override buildRoutingRules(): OrderEntryFields {
    return RoutingFieldBuilder.buildModifyRoutingRules(this.symbol, this.modifyOrderData);
  }

  override buildDurationRules(): OrderEntryFields {
    const { status, duration } = this.modifyOrderData;
    const readOnly =
      SymbolHelper.isCanadianMarket(this.symbol) ||
      status === Status.Partial ||
      this.isStatusNotModifiable;
    return {
      duration: buildStrategyDurationRules(this.symbol, {
        required: true,
        readOnly,
        initialValue: duration,
      }),
    };
  }

  override buildOrderTypeRules(): OrderEntryFields {
    const readOnly = this.isStatusNotModifiable;
    const rule = buildStrategyOrderTypeRules(this.symbol, { required: true, readOnly });
    if (!readOnly) return { orderType: rule };
    const { orderType } = this.modifyOrderData;
    const isKept = OrderTypeHelper.isOrderTypeAllowed(orderType, rule);
    return { orderType: { ...rule, options: isKept ? [orderType] : [] } };
  }

  buildPricesRules(): OrderEntryFields {
    const { orderType, limitPriceType } = this.modifyOrderData;
    if (orderType !== OrderType.Limit) return {};
    return {
      limitPrice: StrategyOrderPriceFieldBuilder.buildPriceRules(),
      limitPriceType: StrategyOrderPriceFieldBuilder.buildPriceTypeRules(limitPriceType),
    };
  }

  buildStrategyTypeRules(): OrderEntryFields {
    return {
      strategyType: buildStrategyTypeRules(this.symbol, {
        required: true,
        readOnly: true,
        initialValue: this.modifyOrderData.strategyType,
      }),
    };
  }

  buildStrategyLegRules(legs: readonly StrategyLeg[]): OrderEntryFields {
    const rules = this.strategyBuilder.buildStrategyFieldsRules(legs, this.modifyOrderData.status);
    return { strategyLegs: buildStrategyLegsRules(rules, true) };
  }
}
