import { useAmplitude, useAnalytics } from '@tolvar/app';
import { amplitudeOrderDuration } from '../../model/orders';
import { useSharedOrderEntryProps } from '../state/SharedOrderEntryProps';

type Trade = {
  isInDollars: boolean;
  total?: number;
  /** Only for a purchase. */
  purchaseType?: string;
};

const isPart = (quantity?: number) => !!quantity && !Number.isInteger(quantity);

/** Tells analytics that the client has sent an order. */
export function useSubmitAnalytics({ isInDollars, total, purchaseType }: Trade) {
  const { onTrack } = useAmplitude();
  const { onLogEvent } = useAnalytics();
  const { state, quoteDetails, selectedAccount } = useSharedOrderEntryProps();
  const { isEditable, isDollarAmountOrder, isFractionalOrderType, editState = {} } = state;
  const { type, action, duration, quantity, dollarValue } = editState;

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
