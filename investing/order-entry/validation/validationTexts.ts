import { formatNumber } from '@tolvar/common-kit/format';
import { translate } from '@tolvar/common-kit/translation';
import { ErrorMessage, type OrderFormState } from '@tolvar/order-entry';
import { getPluralizedPath } from '../../locales/getPluralizedPath';
import { LOCALES } from '../../locales/keys';
import type { OrderEditState } from '../../model/orders';

const MIN_DOLLAR_VALUE = 1;
const MIN_DOLLAR_INCREMENT = '0.01';

const { errors: texts } = LOCALES.orderEntry;

type EditedOrder = {
  oeLibState?: OrderFormState;
  editState?: OrderEditState;
  /** An order that was placed before is being changed. */
  isEditable: boolean;
  isFractionalSharesEligible: boolean;
  filledQuantity?: number;
};

type Field = 'quantity' | 'openQuantity' | 'limitPrice' | 'dollarValue';

const findError = ({ oeLibState }: EditedOrder, field: Field, code: string) =>
  oeLibState?.errors?.[field]?.find(({ errorCode }) => errorCode === code);

const separated = (value: number) => formatNumber(value, { thousandSeparated: true });

function getQuantityText(order: EditedOrder): string | undefined {
  const { oeLibState, editState, isEditable, isFractionalSharesEligible } = order;
  if (editState?.quantity === undefined) return undefined;

  const { quantity, openQuantity } = oeLibState?.fields ?? {};
  const codes = ErrorMessage.quantity;
  const find = (code: string) => findError(order, isEditable ? 'openQuantity' : 'quantity', code);
  // The client edits all shares of an order, the engine those that are still open.
  const withFilled = (open: number) =>
    isEditable ? Number((open + (order.filledQuantity ?? 0)).toFixed(4)) : open;

  if (find(codes.MAX_VALUE_EXCEEDED)) {
    const max = withFilled(quantity?.max ?? openQuantity?.max ?? 0);
    return translate(texts.maxQuantity, { value: separated(max) });
  }
  if (find(codes.MIN_VALUE_EXCEEDED)) {
    const { text, ...suffixes } = texts.minQuantityFractional;
    const value = withFilled(quantity?.min || 1);
    return translate(text, { value, suffix: translate(getPluralizedPath(value, suffixes)) });
  }
  if (find(codes.IS_REQUIRED)) return translate(texts.noValue);
  if (!find(codes.NOT_ALLOWED)) return undefined;
  const { forLimit, forSymbol } = texts.quantityNotAllowed;
  return translate(isFractionalSharesEligible ? forLimit : forSymbol);
}

function getDollarText(order: EditedOrder): string | undefined {
  if (order.editState?.dollarValue === undefined) return undefined;

  const codes = ErrorMessage.dollarValue;
  const find = (code: string) => findError(order, 'dollarValue', code);
  const tooMuch = find(codes.MAXIMUM_VALUE_EXCEEDED);
  if (tooMuch) return translate(texts.maxValue, { value: separated(tooMuch.maxValue ?? 0) });
  const tooLittle = find(codes.MINIMUM_VALUE_EXCEEDED) ?? find(codes.IS_REQUIRED);
  if (tooLittle)
    return translate(texts.zeroValue, { value: separated(tooLittle.minValue ?? MIN_DOLLAR_VALUE) });
  const between = find(codes.WRONG_DECIMAL);
  return (
    between && translate(texts.wrongIncrement, { value: between.minTick ?? MIN_DOLLAR_INCREMENT })
  );
}

function getPriceText(order: EditedOrder): string | undefined {
  const codes = ErrorMessage.limitPrice;
  const find = (code: string) => findError(order, 'limitPrice', code);
  const tooHigh = find(codes.MAX_VALUE_EXCEEDED);
  if (tooHigh) return translate(texts.maxValue, { value: separated(tooHigh.maxValue ?? 0) });
  const tooLow = find(codes.MIN_VALUE_EXCEEDED);
  if (tooLow) return translate(texts.minValue, { value: tooLow.minValue ?? 0 });
  if (find(codes.IS_REQUIRED)) return translate(texts.noValue);
  const between = find(codes.WRONG_PRICE_INCREMENT);
  return between && translate(texts.wrongIncrement, { value: between.minTick ?? '--' });
}

/** What the order engine finds wrong with the three inputs, in the client's words. */
export function getValidationTexts(order: EditedOrder) {
  const quantityErrorText = getQuantityText(order);
  return {
    quantityErrorText,
    dollarAmountErrorText: getDollarText(order),
    priceErrorText: getPriceText(order),
    /** The quantity is fine, only not for a limit order. */
    isQuantityInfoError: quantityErrorText === translate(texts.quantityNotAllowed.forLimit),
  };
}
