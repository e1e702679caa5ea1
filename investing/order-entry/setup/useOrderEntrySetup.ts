import {
  type BottomSheetRef,
  formatMoney,
  useAppTheme,
  useConstCallback,
  useKeyboard,
  useSafeBoxInsets,
} from '@tolvar/common-kit';
import { useEffect, useRef, useState } from 'react';
import { getPluralizedPath } from '../../locales/getPluralizedPath';
import { LOCALES, t } from '../../locales/keys';
import { hasLimitPrice } from '../../model/orders';
import { ModalRoute } from '../../model/routes';
import { useOrderDialogs } from '../dialogs/useOrderDialogs';
import { useEstimatedValues } from '../frame/useEstimatedValues';
import { useOERefreshData } from '../frame/useOERefreshData';
import { useOrderEntryScreen } from '../frame/useOrderEntryScreen';
import type { ExtendedInputHandle } from '../inputs/ExtendedInput';
import { getReviewedOrder } from '../model/orderBody';
import {
  orderEntryAvailableQuantityMode,
  useSharedOrderEntryProps,
} from '../state/SharedOrderEntryProps';
import { isValid } from '../validation/findErrors';
import {
  type FieldName,
  FiledName,
  useOrderEntryValidation,
} from '../validation/useOrderEntryValidation';
import { toTypedNumber, useTypedInput } from './typedInputs';

/** Most characters of a price or an amount. */
export const MAX_INPUT_LENGTH = 12;
export const MAX_INPUT_VALUE = 9_999_999_999;
const MAX_QUANTITY_DECIMALS = 4;

/** The order form. What is allowed the engine says; this hands it what is typed. */
export function useOrderEntrySetup() {
  const { colors } = useAppTheme();
  const { bottom: bottomInset } = useSafeBoxInsets(16);
  const { keyboardOpened } = useKeyboard({ useWillShow: true, useWillHide: true });
  const { openModal } = useOrderEntryScreen();
  const order = useSharedOrderEntryProps();
  const { state, stockOrder, quoteDetails, setInitialPrice } = order;
  const { editState, isDollarAmountOrder } = state;
  const isLimitOrder = hasLimitPrice(editState?.type);
  const validation = useOrderEntryValidation();
  const { estimatedTotal, symbolPrice } = useEstimatedValues();
  useOERefreshData();

  const price = useTypedInput(editState?.price, order.setOrderPrice);
  const amount = useTypedInput(editState?.dollarValue, order.setOrderDollar);
  const quantity = useTypedInput(editState?.quantity, order.setOrderQuantity);
  const hasNoPrice = isLimitOrder && editState.price === undefined;
  useEffect(() => {
    if (hasNoPrice && symbolPrice) setInitialPrice(symbolPrice);
  }, [hasNoPrice, symbolPrice, setInitialPrice]);

  const amountInputRef = useRef<ExtendedInputHandle>(null);
  const quantityInputRef = useRef<ExtendedInputHandle>(null);
  const [focused, setFocused] = useState<FieldName>();
  const onFieldFocusChanged = (name: FieldName) => (isFocused: boolean) => {
    setFocused((current) => (isFocused ? name : current === name ? undefined : current));
    if (isFocused) validation.setLastFocusedInput(name);
  };
  const onSwitchInput = () => {
    const { Quantity, Dollar } = orderEntryAvailableQuantityMode;
    const isByAmount = editState?.quantityMode === Dollar;
    order.setQuantityMode(isByAmount ? Quantity : Dollar);
    (isByAmount ? quantityInputRef : amountInputRef).current?.focus();
  };

  // What can be sold is known only once the firm has begun the order.
  const nextDisabled = !stockOrder.data || !getReviewedOrder(state) || !isValid(state.oeLibState);
  // The dialogs take their time, in which the client may have gone on typing.
  const goToReview = useConstCallback(() => {
    if (!nextDisabled) openModal(ModalRoute.OrderEntryReview);
  });

  const fractionalSharesDrawerRef = useRef<BottomSheetRef>(null);
  const oGoNextRef = useRef<() => void>(undefined);
  const { onGoNext } = useOrderDialogs(goToReview, {
    fractional: (goOn) => {
      oGoNextRef.current = goOn;
      fractionalSharesDrawerRef.current?.open();
    },
  });

  // The form reloads by itself, too, but no spinner may push its inputs from under a finger then.
  const [reloadedBy, setReloadedBy] = useState<'pull' | 'header'>();
  const reloadBy = (way: 'pull' | 'header') => async () => {
    setReloadedBy(way);
    await order.onRefreshData();
    setReloadedBy(undefined);
  };

  return {
    colors,
    quoteDetails,
    editState,
    isLimitOrder,
    isDollarAmountOrder,
    priceValue: price.text,
    dollarAmountValue: amount.text,
    quantityValue: quantity.text,
    onOrderPriceChange: (text: string) => price.onChangeNumber(toTypedNumber(text)),
    onDollarAmountChange: (text: string) => amount.onChangeNumber(toTypedNumber(text)),
    onOrderQuantityChange: (text: string) =>
      quantity.onChangeNumber(toTypedNumber(text, MAX_QUANTITY_DECIMALS)),
    limitPriceError: validation.priceErrorText,
    dollarAmountErrorText: validation.dollarAmountErrorText,
    quantityErrorText: validation.quantityErrorText ?? validation.typeErrorText,
    isQuantityInfoError: validation.isQuantityInfoError,
    estimatedValue:
      estimatedTotal === undefined
        ? '--'
        : `${formatMoney(estimatedTotal, { mantissa: 2 })} ${quoteDetails.data?.currency ?? ''}`,
    quoteCurrency: quoteDetails.data?.currency,
    quantitySuffix: t(
      getPluralizedPath(editState?.quantity ?? 0, LOCALES.orderEntry.reviewOrder.sharesSuffix),
    ),
    quantityInputKey: `${editState?.type}-${isDollarAmountOrder}`,
    amountInputRef,
    quantityInputRef,
    isAmountInputFocused: focused === FiledName.DOLLAR,
    isQuantityInputFocused: focused === FiledName.QUANTITY,
    onFieldFocusChanged,
    onSwitchInput,
    nextDisabled,
    onGoNext,
    oGoNextRef,
    fractionalSharesDrawerRef,
    stockError: !!stockOrder.errorCode && !stockOrder.data,
    keyboardOpened,
    isLoading: quoteDetails.isLoading,
    isRefreshing: order.isRefreshing && reloadedBy === 'pull',
    isRefreshingLocal: reloadedBy === 'header',
    onRefreshData: reloadBy('pull'),
    onEmitRefreshData: reloadBy('header'),
    bottomInset,
  };
}
