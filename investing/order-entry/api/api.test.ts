import { apiClient } from '@tolvar/app';
import { createWorld, serve } from '@tolvar/mock-server/testing';
import { getOrders } from '../../api/orders';
import { cancelOrder, getOrderImpact, initiateOrderFlow, submitOrder, updateOrder } from './api';

function start() {
  const world = createWorld();
  return { world, asked: serve(world, apiClient) };
}

const findOrders = async () =>
  (await getOrders({ statusGroup: 'Open', fromDate: '2000-01-01', limit: 100 })).data;

async function findOpenOrder() {
  const found = (await findOrders()).find(
    ({ type, isModifiable }) => type === 'Limit' && isModifiable,
  );
  if (!found) throw new Error('no open order');
  return found;
}

test('an order is estimated, placed once, changed and cancelled', async () => {
  const { asked } = start();
  const { account, security } = await findOpenOrder();
  const place = {
    accountUuid: account?.accountUuid ?? '',
    securityUuid: security?.securityUuid ?? '',
  };
  expect(await initiateOrderFlow(place)).toEqual({ sharesOwned: { amount: expect.any(Number) } });

  const terms = { type: 'Limit', duration: 'Day', quantity: 2, limitPrice: 1.5 };
  const order = { ...place, ...terms, action: 'Buy', quantityMode: 'Quantity' };
  expect(await getOrderImpact(order)).toMatchObject({
    clientSideAction: 'Buy',
    quantity: 2,
    price: 1.5,
    tradeValue: '3.00',
  });

  const before = (await findOrders()).length;
  const sent = await submitOrder({ ...order, clientOrderId: 'one' });
  expect(await submitOrder({ ...order, clientOrderId: 'one' })).toEqual(sent);
  expect(await findOrders()).toHaveLength(before + 1);

  const { orderUuid } = sent as { orderUuid: string };
  await updateOrder({ ...terms, orderUuid, quantity: 3 });
  expect(asked.at(-1)).toMatchObject({
    call: `PUT /api/v1/order-entry/stock/${orderUuid}`,
    body: { ...terms, quantity: 3 },
  });
  expect(asked.at(-1)?.body).not.toHaveProperty('orderUuid');

  expect((await cancelOrder(orderUuid)).status).toBe(204);
  expect(await findOrders()).toHaveLength(before);
});

test('a refusal and a failure reach the caller', async () => {
  const { world } = start();
  await expect(cancelOrder('unknown')).rejects.toMatchObject({ response: { status: 404 } });
  world.trouble({ at: 'POST /api/v1/order-entry/stock', status: 500 });
  await expect(initiateOrderFlow({ accountUuid: '', securityUuid: '' })).rejects.toMatchObject({
    response: { status: 500 },
  });
});
