import { QuantityModeFieldBuilder } from '../../fields/QuantityModeFieldBuilder';
import { OrderTypeHelper } from '../../helpers/OrderTypeHelper';
import { QuantityModeHelper } from '../../helpers/QuantityModeHelper';
import { ValueHelper } from '../../helpers/ValueHelper';
import { OrderMode, OrderType, QuantityMode } from '../../model/enums';
import type { FieldMiddlewareVariation, MiddlewareContext } from '../../model/rows';
import type { OrderEntryFieldRule } from '../../model/types';

type Rule = OrderEntryFieldRule | undefined;

const path = 'quantityMode';
const BOTH_MODES = [QuantityMode.Quantity, QuantityMode.Dollar];
const everyOrderTypeBut = (...orderTypes: OrderType[]) =>
  Object.values(OrderType).filter((orderType) => !orderTypes.includes(orderType));

const offerBothModes = (rule: Rule) =>
  QuantityModeFieldBuilder.buildDefaultQuantityModeRules({ ...rule }, BOTH_MODES);

function handleReadOnlyQuantityModeParams(rule: Rule, context: MiddlewareContext): Rule {
  const { currentContext, mainOrderStateData, mainOrderModifyData, isModify } = context;
  const previous = currentContext.getPrevStateDataArray();
  const changes = currentContext.getLevelIncomingChangesData();
  const records = previous.length > 0 ? previous : [changes];
  const earlierOrderType = records.find(({ orderType }) => orderType)?.orderType;
  const keptMode = isModify
    ? mainOrderModifyData?.quantityMode
    : records.find(({ quantityMode }) => quantityMode)?.quantityMode;

  const isTypeChanged = earlierOrderType !== mainOrderStateData.orderType;
  return {
    ...rule,
    readOnly: true,
    options: [QuantityMode.Quantity],
    initialValue: isTypeChanged ? mainOrderStateData.quantityMode : keptMode,
  };
}

/** An order placed in dollars stays in dollars, one placed in shares stays in shares. */
function fixPlacedMode(rule: Rule, { mainOrderModifyData }: MiddlewareContext): Rule {
  const mode = mainOrderModifyData?.quantityMode;
  const isInDollars = mode === QuantityMode.Dollar;
  const allowed = isInDollars ? [] : [QuantityMode.Quantity];
  return QuantityModeFieldBuilder.buildDefaultQuantityModeRules(
    { ...rule, readOnly: true },
    isInDollars && QuantityModeHelper.isFractional(mainOrderModifyData)
      ? [QuantityMode.Dollar]
      : allowed,
  );
}

export const QuantityModeFieldMiddlewareVariations: readonly FieldMiddlewareVariation[] = [
  {
    case: 'build initial field rule for quantityMode',
    decl: { path },
    renderFn: (rule, { mainOrderModifyData }) =>
      offerBothModes({
        ...rule,
        initialValue: mainOrderModifyData?.quantityMode ?? QuantityMode.Quantity,
      }),
  },
  {
    case: 'build field rule for Stock',
    decl: {
      path,
      isModify: false,
      orderMode: OrderMode.Stock,
      orderType: [OrderType.Market, OrderType.Limit],
    },
    renderFn: offerBothModes,
  },
  {
    case: 'build field rule for option with limit order type',
    decl: { path, isModify: false, orderMode: OrderMode.Option, orderType: OrderType.Limit },
    renderFn: offerBothModes,
  },
  {
    case: 'build field rule for option',
    decl: {
      path,
      isModify: false,
      orderMode: OrderMode.Option,
      orderType: everyOrderTypeBut(OrderType.Limit),
    },
    renderFn: handleReadOnlyQuantityModeParams,
  },
  {
    case: 'build field rule for stock',
    decl: {
      path,
      isModify: false,
      orderMode: OrderMode.Stock,
      orderType: everyOrderTypeBut(OrderType.Limit, OrderType.Market),
    },
    renderFn: handleReadOnlyQuantityModeParams,
  },
  {
    case: 'build field rule if order type is not order type',
    decl: { path, isModify: false, orderMode: OrderMode.Stock },
    renderFn: (rule, { mainOrderStateData }) =>
      OrderTypeHelper.isOrderTypeValue(mainOrderStateData.orderType) ? rule : offerBothModes(rule),
  },
  {
    case: 'build field rule for BO',
    decl: { path, isBracketOrder: true, final: true },
    renderFn: handleReadOnlyQuantityModeParams,
  },
  {
    case: 'build quantity mode field rule for special instruction',
    decl: { path, isModify: false, final: true },
    renderFn: (rule, context) =>
      ValueHelper.hasDefinedValue(context.mainOrderStateData.specialInstructions)
        ? handleReadOnlyQuantityModeParams(rule, context)
        : undefined,
  },
  {
    case: 'build field rule for modification',
    decl: { path, isModify: true },
    renderFn: fixPlacedMode,
  },
  {
    case: 'build field rule for Strategy::special case for validate and throw error when strategy order',
    decl: { path, isStrategyOrder: true },
    renderFn: (rule) =>
      QuantityModeFieldBuilder.buildDefaultQuantityModeRules(
        { ...rule, readOnly: true, hideOnUi: true },
        [],
      ),
  },
];
