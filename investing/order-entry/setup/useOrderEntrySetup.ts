import {
  type BottomSheetRef,
  formatMoney,
  useAppTheme,
  useKeyboard,
  useSafeBoxInsets,
} from '@tolvar/common-kit';
import { useEffect, useRef, useState } from 'react';
import { getPluralizedPath } from '../../locales/getPluralizedPath';
import { LOCALES } from '../../locales/keys';
import { useIATranslation } from '../../locales/useIATranslation';
import { ModalRoute } from '../../model/routes';
import { useOrderDialogs } from '../dialogs/useOrderDialogs';
import { useEstimatedValues } from '../frame/useEstimatedValues';
import { useOrderEntryScreen } from '../frame/useOrderEntryScreen';
import type { ExtendedInputHandle } from '../inputs/ExtendedInput';
import { formatOEInputValue, formatOEIntegerInputValue } from '../model/typedNumbers';
import {
  orderEntryAvailableQuantityMode,
  orderEntryAvailableType,
  useSharedOrderEntryProps,
} from '../state/SharedOrderEntryProps';
import {
  type FieldName,
  FiledName,
  useOrderEntryValidation,
} from '../validation/useOrderEntryValidation';
import { useTypedInput, withoutGroups } from './typedInputs';

/** Most characters of a price or an amount. */
export const MAX_INPUT_LENGTH = 12;
export const MAX_INPUT_VALUE = 9_999_999_999;
const MAX_QUANTITY_DECIMALS = 4;

/** The order form. What is allowed the engine says; this hands it what is typed. */
export function useOrderEntrySetup() {
  const { t } = useIATranslation();
  const { colors } = useAppTheme();
  const { bottom: bottomInset } = useSafeBoxInsets(16);
  const { keyboardOpened } = useKeyboard({ useWillShow: true, useWillHide: true });
  const { openModal } = useOrderEntryScreen();
  const order = useSharedOrderEntryProps();
  const { state, stockOrder, quoteDetails, setInitialPrice } = order;
  const { editState, isDollarAmountOrder, isFractionalSharesEligible } = state;
  const isLimitOrder = editState?.type === orderEntryAvailableType.Limit;
  const validation = useOrderEntryValidation();
  const { estimatedTotal, symbolPrice } = useEstimatedValues();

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

  const fractionalSharesDrawerRef = useRef<BottomSheetRef>(null);
  const oGoNextRef = useRef<() => void>(undefined);
  const { onGoNext } = useOrderDialogs(() => openModal(ModalRoute.OrderEntryReview), {
    fractional: (goOn) => {
      oGoNextRef.current = goOn;
      fractionalSharesDrawerRef.current?.open();
    },
  });

  const [isRefreshingLocal, setRefreshingLocal] = useState(false);
  const onEmitRefreshData = async () => {
    setRefreshingLocal(true);
    await order.onRefreshData();
    setRefreshingLocal(false);
  };

  const { quantityErrorText, priceErrorText, dollarAmountErrorText } = validation;
  const errors = [
    quantityErrorText,
    isLimitOrder && priceErrorText,
    isDollarAmountOrder && dollarAmountErrorText,
  ];
  const isIncomplete =
    !editState?.action || !editState.quantity || (isLimitOrder && !editState.price);
  return {
    t,
    colors,
    quoteDetails,
    editState,
    isLimitOrder,
    isDollarAmountOrder,
    priceValue: price.text,
    dollarAmountValue: amount.text,
    quantityValue: quantity.text,
    onOrderPriceChange: (text: string) =>
      price.onChangeNumber(formatOEInputValue(withoutGroups(text), MAX_QUANTITY_DECIMALS)),
    onDollarAmountChange: (text: string) =>
      amount.onChangeNumber(formatOEInputValue(withoutGroups(text), MAX_QUANTITY_DECIMALS)),
    onOrderQuantityChange: (text: string) => {
      const typed = withoutGroups(text);
      quantity.onChangeNumber(
        isFractionalSharesEligible
          ? formatOEInputValue(typed, MAX_QUANTITY_DECIMALS)
          : formatOEIntegerInputValue(typed.split('.')[0] ?? ''),
      );
    },
    limitPriceError: priceErrorText,
    dollarAmountErrorText,
    quantityErrorText,
    isQuantityInfoError: validation.isQuantityInfoError,
    estimatedValue: estimatedTotal === undefined ? '--' : formatMoney(estimatedTotal),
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
    // What can be sold is known only once the firm has begun the order.
    nextDisabled: !stockOrder.data || isIncomplete || errors.some(Boolean),
    onGoNext,
    oGoNextRef,
    fractionalSharesDrawerRef,
    stockError: !!stockOrder.errorCode && !stockOrder.data,
    keyboardOpened,
    isLoading: quoteDetails.isLoading,
    isRefreshing: order.isRefreshing,
    isRefreshingLocal,
    onRefreshData: order.onRefreshData,
    onEmitRefreshData,
    bottomInset,
  };
}
