import { getEmitter, refreshEvents, useConstCallback } from '@tolvar/common-kit';
import { SnackBarContext, snackBarType } from '@tolvar/common-kit/shell-widgets';
import { afterTransition } from '@tolvar/platform/after-transition';
import { uuid } from '@tolvar/platform/random';
import { createContext, type ReactNode, useContext, useMemo, useRef, useState } from 'react';
import { LOCALES, t } from '../../locales/keys';
import { refreshGroup } from '../../model/refreshGroup';
import { submitOrder, updateOrder } from '../api/api';
import type { RequestError } from '../api/toRequestError';
import { useOrderEntryPlace } from '../frame/OrderEntryPlace';
import type { ReviewedOrder } from '../model/orderBody';
import { isRefusal, toErrorText, toSendingError } from './requestErrors';

const parentId = 'order-entry-review';

type Outcome = { isSending: boolean; order?: ReviewedOrder; error?: RequestError };

type OrderSending = Outcome & {
  /** Does nothing while an order is on its way, or after one was taken. */
  send: (order: ReviewedOrder) => void;
  /** For a screen that shows the outcome itself; elsewhere the client gets a message. */
  watch: () => () => void;
};

const OrderSendingContext = createContext<OrderSending>({
  isSending: false,
  send: () => undefined,
  watch: () => () => undefined,
});

export const useOrderSending = () => useContext(OrderSendingContext);

const reloadLists = () =>
  afterTransition(() => {
    for (const group of [refreshGroup.Home, refreshGroup.QuoteDetails]) {
      void getEmitter(group).emit(refreshEvents.doRefresh);
    }
  });

/**
 * Sends an order once, whatever the client does meanwhile: it lies above the screens, so that going
 * back or opening the review again starts no second one.
 */
export function OrderSendingProvider({ children }: { children?: ReactNode }) {
  const { openSnackBar } = useContext(SnackBarContext);
  const { finish } = useOrderEntryPlace();
  const [outcome, setOutcome] = useState<Outcome>({ isSending: false });
  const isBusy = useRef(false);
  const attempts = useRef(new Map<string, string>());
  const watchers = useRef(0);

  function tellSuccess(isChange: boolean) {
    const { title, titleChanges } = LOCALES.orderEntry.successfulOrder;
    const text = t(isChange ? titleChanges : title);
    if (!finish(text)) openSnackBar([{ text, parentId }]);
  }

  const send = useConstCallback(async (order: ReviewedOrder) => {
    // A state would be too late for the second of two quick presses.
    if (isBusy.current) return;
    isBusy.current = true;
    setOutcome({ isSending: true, order });

    const of = JSON.stringify(order);
    // The firm takes an order once for each number, so an order keeps its own until it is refused.
    const clientOrderId = attempts.current.get(of) ?? uuid();
    attempts.current.set(of, clientOrderId);
    const { orderUuid, ...body } = order;
    const { type, duration, quantity, limitPrice } = body;
    try {
      if (orderUuid) await updateOrder({ orderUuid, type, duration, quantity, limitPrice });
      else await submitOrder({ ...body, clientOrderId });
    } catch (failure) {
      const error = toSendingError(failure);
      if (isRefusal(error)) attempts.current.delete(of);
      isBusy.current = false;
      setOutcome({ isSending: false, order, error });
      if (!watchers.current) {
        openSnackBar([{ text: toErrorText(error), type: snackBarType.error, parentId }]);
      }
      // Whatever the answer was, the lists may no longer be true, and the client may go and look.
      reloadLists();
      return;
    }
    tellSuccess(!!orderUuid);
    reloadLists();
  });

  const watch = useConstCallback(() => {
    watchers.current += 1;
    // What was refused before the client went back may be taken now.
    setOutcome((last) => (last.error && isRefusal(last.error) ? { isSending: false } : last));
    return () => {
      watchers.current -= 1;
    };
  });

  const value = useMemo(() => ({ ...outcome, send, watch }), [outcome, send, watch]);
  return <OrderSendingContext.Provider value={value}>{children}</OrderSendingContext.Provider>;
}
