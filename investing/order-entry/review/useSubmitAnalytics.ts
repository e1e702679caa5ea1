import { useAmplitude, useAnalytics } from '@tolvar/app';
import type { CurrencyCode } from '@tolvar/common-kit/money';
import { selectAccount } from '../../accounts/store/selectors';
import { amplitudeOrderDuration } from '../../model/orders';
import { useAppSelector } from '../../store/hooks';
import { useEstimatedValues } from '../frame/useEstimatedValues';
import { getPurchaseType } from '../model/orders';
import {
  orderAction,
  orderEntryAvailableQuantityMode,
  useSharedOrderEntryProps,
} from '../state/SharedOrderEntryProps';

const isPart = (quantity?: number) => !!quantity && !Number.isInteger(quantity);

/** Whether a purchase is paid with borrowed money. */
function usePurchaseType(estimatedTotal?: number) {
  const { state, quoteDetails, accountBalance } = useSharedOrderEntryProps();
  const { action, accountUuid } = state.editState ?? {};
  const account = useAppSelector(selectAccount(accountUuid));
  if (action !== orderAction.Buy || !accountBalance) return undefined;
  return getPurchaseType({
    accountBalance,
    currencyCode: quoteDetails.data?.currency as CurrencyCode | undefined,
    estimatedTotal,
    selectedAccountDetailType: account?.accountDetailType,
  });
}

/** Tells analytics that the client has sent an order. */
export function useSubmitAnalytics() {
  const { onTrack } = useAmplitude();
  const { onLogEvent } = useAnalytics();
  const { state, quoteDetails, selectedAccount } = useSharedOrderEntryProps();
  const { isEditable, isDollarAmountOrder, isFractionalOrderType, editState = {} } = state;
  const { type, action, duration, quantity, dollarValue } = editState;
  const { estimatedTotal } = useEstimatedValues();
  const isInDollars =
    isDollarAmountOrder && editState.quantityMode === orderEntryAvailableQuantityMode.Dollar;
  const total = isInDollars ? dollarValue : estimatedTotal;
  const purchaseType = usePurchaseType(total);

  function onTrackSubmitOrder() {
    const durations: Record<string, string> = amplitudeOrderDuration;
    onTrack(isEditable ? 'Submit Changes Clicked' : 'Send Order Clicked', {
      currency: quoteDetails.data?.currency,
      account_type: selectedAccount?.name,
      order_type: type,
      quantity_type: isInDollars ? 'Dollar' : 'Share',
      total_value_of_trade: total ? `$ ${total}` : '',
      event_source: 'Tolvar Mobile',
      order_category: action,
      symbol: quoteDetails.data?.symbol,
      is_fractional: isDollarAmountOrder || (isFractionalOrderType && isPart(quantity)),
      ...(duration && { order_duration: durations[duration] }),
      ...(purchaseType && { purchase_type: purchaseType }),
      ...(isInDollars ? { dollar_amount: String(dollarValue) } : { quantity: String(quantity) }),
    });
    onLogEvent('button_click', {
      button_name: isEditable ? 'confirmOrderChanges' : 'submitOrder',
    });
  }
  return { onTrackSubmitOrder };
}
