export const OrderEntryPropNames = {
  orderMode: 'orderMode',
  symbol: 'symbol',
  action: 'action',
  clientSideAction: 'clientSideAction',
  quantity: 'quantity',
  quantityMode: 'quantityMode',
  dollarValue: 'dollarValue',
  orderType: 'orderType',
  limitPrice: 'limitPrice',
  limitPriceType: 'limitPriceType',
  stopPrice: 'stopPrice',
  stopPriceType: 'stopPriceType',
  duration: 'duration',
  goodTillDate: 'goodTillDate',
  route: 'route',
  subRoute: 'subRoute',
  specialInstructions: 'specialInstructions',
  strategyType: 'strategyType',
  strategyLegs: 'strategyLegs',
  legs: 'legs',
  profit: 'profit',
  loss: 'loss',
  status: 'status',
  totalQuantity: 'totalQuantity',
  openQuantity: 'openQuantity',
  filledQuantity: 'filledQuantity',
  canceledQuantity: 'canceledQuantity',
} as const;
export type OrderEntryPropNames = (typeof OrderEntryPropNames)[keyof typeof OrderEntryPropNames];

export const OrderEntryPricePropNames = {
  limitPrice: 'limitPrice',
  limitPriceType: 'limitPriceType',
  stopPrice: 'stopPrice',
  stopPriceType: 'stopPriceType',
} as const;
export type OrderEntryPricePropNames =
  (typeof OrderEntryPricePropNames)[keyof typeof OrderEntryPricePropNames];

/** The exit legs of a bracket order. */
export const OrderEntryBracketPropNames = {
  profit: 'profit',
  loss: 'loss',
} as const;
export type OrderEntryBracketPropNames =
  (typeof OrderEntryBracketPropNames)[keyof typeof OrderEntryBracketPropNames];

/** The quantities that only an order already placed has. */
export const OrderEntryModificationQuantityPropNames = {
  openQuantity: 'openQuantity',
  totalQuantity: 'totalQuantity',
  filledQuantity: 'filledQuantity',
  canceledQuantity: 'canceledQuantity',
} as const;
export type OrderEntryModificationQuantityPropNames =
  (typeof OrderEntryModificationQuantityPropNames)[keyof typeof OrderEntryModificationQuantityPropNames];

export const SpecialInstructionsPropNames = {
  isAllOrNone: 'isAllOrNone',
  isAnonymous: 'isAnonymous',
  specialInstructionsOption: 'specialInstructionsOption',
} as const;
export type SpecialInstructionsPropNames =
  (typeof SpecialInstructionsPropNames)[keyof typeof SpecialInstructionsPropNames];

export const StrategyLegPropNames = {
  legIndex: 'legIndex',
  legType: 'legType',
  action: 'action',
  quantity: 'quantity',
  optionType: 'optionType',
  expiryDateTime: 'expiryDateTime',
  strikePrice: 'strikePrice',
  securityUuid: 'securityUuid',
} as const;
export type StrategyLegPropNames = (typeof StrategyLegPropNames)[keyof typeof StrategyLegPropNames];
