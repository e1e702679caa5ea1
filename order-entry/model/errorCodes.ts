import { OrderEntryPropNames, StrategyLegPropNames } from './propNames';

const codes = <T extends string>(...names: readonly T[]) =>
  Object.fromEntries(names.map((name) => [name, name])) as { [name in T]: name };

const COMMON = ['IS_REQUIRED', 'IS_READ_ONLY', 'NOT_ALLOWED'] as const;
const LIMITS = ['MIN_VALUE_EXCEEDED', 'MAX_VALUE_EXCEEDED'] as const;

const common = codes(...COMMON);
const quantity = codes(...COMMON, ...LIMITS);
const price = codes(...COMMON, ...LIMITS, 'WRONG_PRICE_INCREMENT');

type CodesByField = { [field in OrderEntryPropNames]: typeof common };

const commonCodes = Object.fromEntries(
  Object.values(OrderEntryPropNames).map((field) => [field, common]),
) as CodesByField;

const fieldCodes = {
  ...commonCodes,
  quantity,
  openQuantity: quantity,
  totalQuantity: quantity,
  filledQuantity: quantity,
  canceledQuantity: quantity,
  limitPrice: price,
  stopPrice: price,
  dollarValue: codes(
    ...COMMON,
    'MINIMUM_VALUE_EXCEEDED',
    'MAXIMUM_VALUE_EXCEEDED',
    'WRONG_DECIMAL',
  ),
  orderMode: codes(...COMMON, 'NOT_SUPPORTED'),
  status: codes(
    ...COMMON,
    'LEG_NOT_ALLOWED',
    'NOT_MODIFIABLE',
    'ATTACHED_ORDER_NOT_MODIFIABLE',
    'ORDER_NOT_MODIFIABLE',
  ),
};

type AnyField = { [field: string]: { [code: string]: string } | undefined };

/** The codes of a field's findings, by field name. */
export const ErrorMessage: typeof fieldCodes & AnyField = fieldCodes;

/** Codes that belong to no single field of an order. */
export const ErrorMessages = codes(
  'ROLLOVER_IS_NOT_ALLOWED',
  'STRATEGY_TYPE_IS_NOT_CUSTOM',
  'LEGS_COUNT_IS_GREATER_THAN_4',
);

type LegCodes = { [field in StrategyLegPropNames]: typeof quantity };

const legCodes = Object.fromEntries(
  Object.values(StrategyLegPropNames).map((field) => [field, quantity]),
) as LegCodes;

export const StrategyErrorMessages = {
  ...legCodes,
  legIndex: codes(...COMMON, 'LEG_INDEXES_SEQUENCE_NOT_ALLOWED'),
};
