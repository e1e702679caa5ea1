import { apiClient } from '@tolvar/app';
import { createWorld, serve } from '@tolvar/mock-server/testing';
import { getOrders } from '../../api/orders';
import { cancelOrder, getOrderImpact, initiateOrderFlow, submitOrder, updateOrder } from './api';

function start() {
  const world = createWorld();
  return { world, asked: serve(world, apiClient) };
}

const place = {
  accountUuid: '00000000-0000-4000-8000-000000000001',
  securityUuid: '00000000-0000-4000-8000-000000000103',
};
const terms = { type: 'Limit', duration: 'Day', quantity: 2, limitPrice: 1.5 };
const order = { ...place, ...terms, action: 'Buy', quantityMode: 'Quantity' };

const send = async (clientOrderId: string) =>
  (await submitOrder({ ...order, clientOrderId })) as { orderUuid: string };

async function countOpenOrders() {
  const { data } = await getOrders({ statusGroup: 'Open', fromDate: '2000-01-01', limit: 100 });
  return data.length;
}

test('a new order begins with the shares that the account holds', async () => {
  start();
  expect(await initiateOrderFlow(place)).toEqual({ sharesOwned: { amount: 50 } });
});

test('an order is estimated at its limit price', async () => {
  start();
  const impact = { clientSideAction: 'Buy', quantity: 2, price: 1.5, tradeValue: '3.00' };
  expect(await getOrderImpact(order)).toMatchObject(impact);
});

test('an order that is sent twice is placed once', async () => {
  start();
  const before = await countOpenOrders();
  const sent = await send('one');
  expect(await send('one')).toEqual(sent);
  expect(await countOpenOrders()).toBe(before + 1);
});

test('a change names its order in the address alone', async () => {
  const { asked } = start();
  const { orderUuid } = await send('one');
  await updateOrder({ ...terms, orderUuid, quantity: 3 });
  expect(asked.at(-1)).toMatchObject({ call: `PUT /api/v1/order-entry/stock/${orderUuid}` });
  expect(asked.at(-1)?.body).toEqual({ ...terms, quantity: 3 });
});

test('a cancelled order is no longer open', async () => {
  start();
  const before = await countOpenOrders();
  const { orderUuid } = await send('one');
  expect((await cancelOrder(orderUuid)).status).toBe(204);
  expect(await countOpenOrders()).toBe(before);
});

test('a refusal and a failure reach the caller', async () => {
  const { world } = start();
  await expect(cancelOrder('unknown')).rejects.toMatchObject({ response: { status: 404 } });
  world.trouble({ at: 'POST /api/v1/order-entry/stock', status: 500 });
  await expect(initiateOrderFlow(place)).rejects.toMatchObject({ response: { status: 500 } });
});
