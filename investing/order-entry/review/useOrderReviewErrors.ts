import { getOpenQuantity } from '../model/orders';
import { explain } from '../sending/requestErrors';
import { useSharedOrderEntryProps } from '../state/SharedOrderEntryProps';

type Props = {
  orderImpactError?: string;
  orderImpactErrorCode?: string;
  orderSubmitError?: string;
  orderSubmitErrorCode?: string;
  orderUpdateError?: string;
  orderUpdateErrorCode?: string;
  /** The firm would book a sale of shares that the client doesn't hold. */
  isShortOrder: boolean;
  isSelling: boolean;
};

/** What stands in the way of an order on its review. */
export function useOrderReviewErrors({ isShortOrder, isSelling, ...errors }: Props) {
  const { state, stockOrder } = useSharedOrderEntryProps();

  const message = errors.orderImpactError || errors.orderSubmitError || errors.orderUpdateError;
  const code =
    errors.orderImpactErrorCode || errors.orderSubmitErrorCode || errors.orderUpdateErrorCode;
  const held = message && code ? explain({ message, code }) : undefined;

  // What was sold of an order that is being changed has left the account already.
  const quantity = getOpenQuantity(
    state.editState?.quantity,
    state.serverState?.filledQuantity ?? 0,
  );
  const sharesOwned = stockOrder.data?.sharesOwned?.amount ?? 0;
  const isShortSellError = !!quantity && isSelling && (sharesOwned < quantity || isShortOrder);
  return {
    error: held?.text,
    isShortSellError,
    isInsufficientError: !!held?.isInsufficient,
    hasError: Object.keys(state.oeLibState?.errors ?? {}).length > 0 || isShortSellError || !!held,
  };
}
