import { BracketFieldBuilder } from '../../bracket/BracketFieldBuilder';
import { BracketLegHelper } from '../../bracket/BracketLegHelper';
import type { LegRequest } from '../../bracket/LegRequest';
import { ContainerFieldHelper } from '../../fields/ContainerFieldHelper';
import { PriceFieldBuilder } from '../../fields/PriceFieldBuilder';
import { PriceTypeFieldBuilder } from '../../fields/PriceTypeFieldBuilder';
import { OrderTypeHelper } from '../../helpers/OrderTypeHelper';
import { ValueHelper } from '../../helpers/ValueHelper';
import { OrderAttachmentMode, Status } from '../../model/enums';
import type { FieldMiddlewareVariation, MiddlewareContext } from '../../model/rows';
import type { BracketLegKey, OrderEntryFieldRule, OrderEntryFields } from '../../model/types';
import { BracketStatusHelper } from '../../status/BracketStatusHelper';

const getDefaultFields: Record<BracketLegKey, (request: LegRequest) => OrderEntryFields> = {
  profit: (request) => BracketLegHelper.getProfitDefaultFields(request),
  loss: (request) => BracketLegHelper.getLossDefaultFields(request),
};

/** Judged by the order as it was loaded: a leg stays new until the server knows it. */
const isNewAdded = (
  leg: BracketLegKey,
  { mainOrderStateData, currentContext }: MiddlewareContext,
) =>
  BracketStatusHelper.isLegNewAdded(
    leg,
    mainOrderStateData,
    currentContext.getInitialModifyOrderData(),
  );

function getRequest(leg: BracketLegKey, context: MiddlewareContext): LegRequest {
  const { currentContext } = context;
  return {
    orderMode: context.orderMode,
    symbol: context.currentSymbol,
    isModify: context.isModify,
    orderData: context.mainOrderStateData,
    modifyData: context.isModify ? context.mainOrderModifyData : null,
    isLegRegularOrder: context.isModify && context.isLegRegularOrder,
    isOtherLegNewAdded: isNewAdded(BracketStatusHelper.getOppositeLegKey(leg), context),
    isAttachmentMode: currentContext.isOrderAttachmentMode(),
    getPreviousValueByPath: (path) => currentContext.getPreviousValueByPath(path),
    getInitialModifyOrderData: () => currentContext.getInitialModifyOrderData(),
  };
}

/** The rules of a leg's prices come with its order type: whatever else rebuilds the leg keeps them. */
function getPriceRules(leg: BracketLegKey, context: MiddlewareContext): OrderEntryFields {
  const { mainOrderStateData, currentContext, orderMode, currentSymbol } = context;
  const data = mainOrderStateData[leg] ?? {};
  const { orderType } = data;
  if (!orderType) return {};

  const before = currentContext.getStateFields(leg);
  const rules: OrderEntryFields = {};
  for (const price of ['limitPrice', 'stopPrice'] as const) {
    if (!OrderTypeHelper.isAllowedPriceField(orderType, price)) continue;
    const priceTypeName = `${price}Type` as const;
    const priceType = data[priceTypeName];
    rules[priceTypeName] =
      before[priceTypeName] ??
      BracketFieldBuilder.buildLegPriceTypeRules(
        { required: true, readOnly: false },
        PriceTypeFieldBuilder.getFilterPriceTypeAllowedOptions(orderType, priceType, false),
      );
    rules[price] =
      before[price] ??
      PriceFieldBuilder.buildDefaultPriceRangeRules(orderMode, currentSymbol, priceType);
  }
  return rules;
}

function buildNewLeg(leg: BracketLegKey, context: MiddlewareContext, readOnly: boolean) {
  const children = {
    ...getDefaultFields[leg](getRequest(leg, context)),
    ...getPriceRules(leg, context),
  };
  return ContainerFieldHelper.buildContainerRules(children, { required: true, readOnly });
}

function buildModifiedLeg(leg: BracketLegKey, context: MiddlewareContext): OrderEntryFieldRule {
  const rule = { required: true, readOnly: true };
  if (isNewAdded(leg, context) || ValueHelper.isEmptyObject(context.mainOrderStateData[leg])) {
    return ContainerFieldHelper.buildContainerRules({}, rule);
  }
  const children = getDefaultFields[leg](getRequest(leg, context));
  const isPartial = context.mainOrderModifyData?.[leg]?.status === Status.Partial;
  const { openQuantity } = context.currentContext.getStateFields(leg);
  return ContainerFieldHelper.buildContainerRules(
    isPartial && openQuantity ? { ...children, openQuantity } : children,
    rule,
  );
}

const isLegBeingAttached = ({ orderAttachmentMode }: MiddlewareContext) =>
  orderAttachmentMode === OrderAttachmentMode.createBoAttachment;

export const ContainerFieldMiddlewareVariations: readonly FieldMiddlewareVariation[] = [
  {
    case: 'build profit container for order creation',
    decl: { propName: ['profit'], isModify: false },
    renderFn: (_, context) => buildNewLeg('profit', context, true),
  },
  {
    case: 'build profit container for order modification',
    decl: {
      propName: ['profit'],
      orderAttachmentMode: [null, OrderAttachmentMode.updateBoAttachment],
      isModify: true,
    },
    renderFn: (_, context) => buildModifiedLeg('profit', context),
  },
  {
    case: 'build loss container for order creation',
    decl: { propName: ['loss'], isModify: false },
    renderFn: (_, context) => buildNewLeg('loss', context, isLegBeingAttached(context)),
  },
  {
    case: 'build loss container for order modification',
    decl: {
      propName: ['loss'],
      orderAttachmentMode: [null, OrderAttachmentMode.updateBoAttachment],
      isModify: true,
    },
    renderFn: (_, context) => buildModifiedLeg('loss', context),
  },
];
