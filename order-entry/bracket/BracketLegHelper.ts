import { FieldBuilder, type OptionFilter } from '../fields/FieldBuilder';
import { PriceFieldBuilder } from '../fields/PriceFieldBuilder';
import { PriceTypeFieldBuilder } from '../fields/PriceTypeFieldBuilder';
import { LogHelper } from '../helpers/LogHelper';
import { OrderTypeHelper } from '../helpers/OrderTypeHelper';
import { StatusHelper } from '../helpers/StatusHelper';
import { LogLevel, OrderType, Status } from '../model/enums';
import type { BracketLegKey, OrderEntryFields } from '../model/types';
import { BracketStatusHelper } from '../status/BracketStatusHelper';
import { BracketCommonFieldHelper } from './BracketCommonFieldHelper';
import { BracketFieldBuilder } from './BracketFieldBuilder';
import type { LegRequest } from './LegRequest';
import { buildLegOrderTypeRules } from './legFieldRules';

const EXCHANGEABLE: readonly OrderType[] = [
  OrderType.Market,
  OrderType.Limit,
  OrderType.LimitOnOpen,
  OrderType.LimitOnClose,
];

/** The whole set of rules of one exit leg. */
export const BracketLegHelper = {
  getProfitDefaultFields(request: LegRequest): OrderEntryFields {
    LogHelper.log('BracketLegHelper > getting Profit bracket default fields', LogLevel.VERBOSE);
    const isStatusNotModifiable = isLegFinal('profit', request);
    if (request.isModify)
      return this.buildProfitFieldsBasedOnModifyData({ ...request, isStatusNotModifiable });
    return buildNewLegFields(
      'profit',
      { ...request, isLegRegularOrder: false },
      isStatusNotModifiable,
    );
  },

  getLossDefaultFields(request: LegRequest): OrderEntryFields {
    LogHelper.log('BracketLegHelper > getting Loss bracket default fields', LogLevel.VERBOSE);
    const isStatusNotModifiable = isLegFinal('loss', request);
    if (request.isModify)
      return this.buildLossFieldsBasedOnModifyData({ ...request, isStatusNotModifiable });
    return buildNewLegFields('loss', request, isStatusNotModifiable);
  },

  buildProfitFieldsBasedOnModifyData(request: LegRequest): OrderEntryFields {
    LogHelper.log('BracketLegHelper > building Profit bracket fields', LogLevel.VERBOSE);
    const { orderData, modifyData } = request;
    const loadedOrderType = request.getInitialModifyOrderData?.()?.profit?.orderType;
    const regular = isRegular('profit', request);
    const leg: LegRequest = { ...request, isLegRegularOrder: regular };

    return {
      ...BracketCommonFieldHelper.buildModifyCommonFields('profit', leg),
      ...buildProfitPriceRules(leg),
      orderType: buildLegOrderTypeRules(
        'profit',
        leg,
        loadedOrderType ?? modifyData?.profit?.orderType,
        getReturnFilter(orderData.profit?.orderType, leg, loadedOrderType),
      ),
    };
  },

  buildLossFieldsBasedOnModifyData(request: LegRequest): OrderEntryFields {
    const { modifyData } = request;
    const loadedOrderType = request.getInitialModifyOrderData?.()?.loss?.orderType;
    const leg: LegRequest = { ...request, isLegRegularOrder: isRegular('loss', request) };

    return {
      ...BracketCommonFieldHelper.buildModifyCommonFields('loss', leg),
      ...buildLossPriceRules(leg),
      orderType: buildLegOrderTypeRules(
        'loss',
        leg,
        loadedOrderType ?? modifyData?.loss?.orderType,
      ),
    };
  },
};

function buildNewLegFields(
  leg: BracketLegKey,
  request: LegRequest,
  isStatusNotModifiable: boolean,
): OrderEntryFields {
  const previousOrderType = request.getPreviousValueByPath(`${leg}.orderType`);
  return {
    orderType: buildLegOrderTypeRules(
      leg,
      { ...request, isStatusNotModifiable },
      previousOrderType,
    ),
    ...BracketCommonFieldHelper.buildCommonFields(leg, {
      ...request,
      isModify: false,
      isStatusNotModifiable: false,
    }),
  };
}

function isLegFinal(leg: BracketLegKey, { orderData }: LegRequest): boolean {
  const status = orderData[leg]?.status;
  return !!status && StatusHelper.isStatusNotModifiable(status);
}

const isRegular = (
  leg: BracketLegKey,
  { orderData, isOtherLegNewAdded = false, isAttachmentMode }: LegRequest,
) => BracketStatusHelper.isLegRegularOrder(orderData, leg, isOtherLegNewAdded, isAttachmentMode);

function buildProfitPriceRules(request: LegRequest): OrderEntryFields {
  const {
    orderMode,
    symbol,
    orderData,
    modifyData,
    isLegRegularOrder,
    isStatusNotModifiable = false,
  } = request;
  const { orderType, limitPriceType } = orderData.profit ?? {};
  const initialValue = modifyData?.profit?.limitPriceType;
  const limitPrice = () =>
    PriceFieldBuilder.buildDefaultPriceRangeRules(
      orderMode,
      symbol,
      limitPriceType,
      isStatusNotModifiable,
    );
  const plainPriceOnly = () =>
    BracketFieldBuilder.buildLegPriceTypeRules(
      { required: true, readOnly: true, initialValue },
      FieldBuilder.getFilterPriceTypeAbsolute(),
    );

  if (orderType === OrderType.Limit) {
    const limitPriceTypeRule =
      orderData.status === Status.Executed
        ? plainPriceOnly()
        : BracketFieldBuilder.buildLegPriceTypeRules(
            {
              required: !isLegRegularOrder,
              readOnly: isLegRegularOrder || isStatusNotModifiable,
              initialValue,
            },
            PriceTypeFieldBuilder.getFilterPriceTypeAllowedOptions(
              orderType,
              limitPriceType,
              isStatusNotModifiable,
            ),
          );
    return { limitPriceType: limitPriceTypeRule, limitPrice: limitPrice() };
  }
  const wasAndIsOnAuction = isOnAuction(modifyData?.profit?.orderType) && isOnAuction(orderType);
  return isLegRegularOrder && wasAndIsOnAuction
    ? { limitPriceType: plainPriceOnly(), limitPrice: limitPrice() }
    : {};
}

/** Lets a leg that went to the market go back to the type it was placed with. */
function getReturnFilter(
  orderType: OrderType | null | undefined,
  { modifyData, isLegRegularOrder }: LegRequest,
  loadedOrderType: OrderType | null | undefined,
): OptionFilter<OrderType> | undefined {
  const placed = modifyData?.profit;
  const wentToMarket =
    placed?.orderType === OrderType.Market && loadedOrderType !== OrderType.Market;
  if (!loadedOrderType || !isLegRegularOrder || !wentToMarket || !isOnAuction(orderType)) {
    return undefined;
  }
  const offered =
    placed.status === Status.Partial ? [OrderType.Market, loadedOrderType] : EXCHANGEABLE;
  return (option) => offered.includes(option);
}

function buildLossPriceRules(request: LegRequest): OrderEntryFields {
  const {
    orderMode,
    symbol,
    orderData,
    modifyData,
    isLegRegularOrder,
    isStatusNotModifiable = false,
  } = request;
  const { orderType, limitPriceType, stopPriceType } = orderData.loss ?? {};
  if (!orderType) return {};

  const isTrailing = orderType === OrderType.TrailStop || orderType === OrderType.TrailStopLimit;
  const settings = {
    required: true,
    // Without a main order to follow there is nothing to be at a distance from, except for a trailing price.
    readOnly: isStatusNotModifiable || (isLegRegularOrder && !isTrailing),
  };
  const rules: OrderEntryFields = {
    stopPriceType: BracketFieldBuilder.buildLegPriceTypeRules(
      { ...settings, initialValue: modifyData?.loss?.stopPriceType },
      PriceTypeFieldBuilder.getFilterPriceTypeAllowedOptions(
        orderType,
        stopPriceType,
        isStatusNotModifiable,
      ),
    ),
    stopPrice: PriceFieldBuilder.buildDefaultPriceRangeRules(
      orderMode,
      symbol,
      stopPriceType,
      isStatusNotModifiable,
    ),
  };
  if (!OrderTypeHelper.isAllowedPriceField(orderType, 'limitPrice')) return rules;
  return {
    ...rules,
    limitPriceType: BracketFieldBuilder.buildLegPriceTypeRules(
      { ...settings, initialValue: modifyData?.loss?.limitPriceType },
      PriceTypeFieldBuilder.getFilterPriceTypeAllowedOptions(
        orderType,
        limitPriceType,
        isStatusNotModifiable,
      ),
    ),
    limitPrice: PriceFieldBuilder.buildDefaultPriceRangeRules(
      orderMode,
      symbol,
      limitPriceType,
      isStatusNotModifiable,
    ),
  };
}

const isOnAuction = (orderType: OrderType | null | undefined) =>
  !!orderType && OrderTypeHelper.isLooLocOrder(orderType);
