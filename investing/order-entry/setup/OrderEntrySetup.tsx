import { OEHeaderContentAlignment, OrderEntryHeader } from '../frame/OrderEntryHeader';
import { OrderEntryModalWrapper } from '../frame/OrderEntryModalWrapper';

/** Where an order is entered. */
export const OrderEntrySetup = () => (
  <OrderEntryModalWrapper
    HeaderComponent={<OrderEntryHeader contentAlignment={OEHeaderContentAlignment.Left} />}
  />
);
