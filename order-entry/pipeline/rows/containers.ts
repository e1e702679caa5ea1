import { BracketLegHelper } from '../../bracket/BracketLegHelper';
import type { LegRequest } from '../../bracket/LegRequest';
import { ContainerFieldHelper } from '../../fields/ContainerFieldHelper';
import { OrderTypeHelper } from '../../helpers/OrderTypeHelper';
import { ValueHelper } from '../../helpers/ValueHelper';
import { OrderAttachmentMode, Status } from '../../model/enums';
import { OrderEntryPricePropNames } from '../../model/propNames';
import type { FieldMiddlewareVariation, MiddlewareContext } from '../../model/rows';
import type { BracketLegKey, OrderEntryFieldRule, OrderEntryFields } from '../../model/types';
import { BracketStatusHelper } from '../../status/BracketStatusHelper';

const getDefaultFields: Record<BracketLegKey, (request: LegRequest) => OrderEntryFields> = {
  profit: (request) => BracketLegHelper.getProfitDefaultFields(request),
  loss: (request) => BracketLegHelper.getLossDefaultFields(request),
};

const isNewAdded = (leg: BracketLegKey, context: MiddlewareContext) =>
  BracketStatusHelper.isLegNewAdded(leg, context.mainOrderStateData, context.mainOrderModifyData);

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

/**
 * The rules of a leg's prices come with its order type, not with the leg: whatever else rebuilds
 * the leg must not take them away.
 */
function getPriceRules(leg: BracketLegKey, context: MiddlewareContext): OrderEntryFields {
  const orderType = context.mainOrderStateData[leg]?.orderType;
  const rules = context.currentContext.getStateFields(leg);
  return Object.fromEntries(
    Object.values(OrderEntryPricePropNames).flatMap((field) => {
      const rule = rules[field];
      return rule && OrderTypeHelper.isAllowedPriceField(orderType, field) ? [[field, rule]] : [];
    }),
  );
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
