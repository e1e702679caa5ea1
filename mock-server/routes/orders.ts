import { paged, sorted } from '../server/paging.ts';
import { ok, Refusal, refuse } from '../server/reply.ts';
import { type ClientRequest, oneOf, readBody } from '../server/request.ts';
import { clientRoutes } from '../server/router.ts';
import { TRADE_FEE } from '../world/book.ts';
import { dayOf } from '../world/calendar.ts';
import { exchangeStatusOf } from '../world/exchange.ts';
import { round } from '../world/money.ts';
import { filledOf, heldOf, isOpen, marketPrice, type Order, objectionTo } from '../world/orders.ts';
import { toSecurity } from '../world/positions.ts';
import { accountsAsked } from './positions.ts';

const LONGEST_CLIENT_NUMBER = 100;

function toReply(order: Order) {
  const { security, type, quantity, action, limitPrice, fills, bracket, reason } = order;
  const money = (amount: number) => ({ amount, currencyCode: security.currency });
  const filled = filledOf(order);
  const value = fills.reduce((sum, fill) => sum + fill.quantity * fill.price, 0);
  const price = limitPrice === undefined ? 'Market' : limitPrice.toFixed(2);
  const isAdvanced = type === 'StopLimit' || bracket !== undefined;
  return {
    orderUuid: order.uuid,
    clientOrderId: order.clientOrderId,
    account: { accountUuid: order.account.key },
    security: toSecurity(security),
    status: order.status,
    action,
    type,
    duration: order.duration,
    limitPrice,
    totalQuantity: quantity,
    filledQuantity: filled,
    averageFilledPrice: money(filled ? round(value / filled, 4) : 0),
    totalFees: money(order.fees),
    createdDateTime: new Date(order.created).toISOString(),
    orderStatement: `${action} ${quantity} ${security.symbol} @ ${price}`,
    bracket,
    isModifiable: isOpen(order),
    isCancellable: isOpen(order),
    isDollarValueBased: order.dollarValue !== undefined,
    dollarValue: order.dollarValue,
    isConditional: false,
    isDefaultRouted: !isAdvanced,
    hasSpecialInstructions: false,
    rejectionReason: reason,
  };
}

type OrderReply = ReturnType<typeof toReply>;

const SORTING: Record<string, (order: OrderReply) => string> = {
  createdDateTime: ({ createdDateTime }) => createdDateTime,
  'security.symbol': ({ security }) => security.symbol,
  action: ({ action }) => action,
  status: ({ status }) => status,
};

const GROUPS: Record<string, (order: Order) => boolean> = {
  All: () => true,
  Open: isOpen,
  Executed: ({ status }) => status === 'Executed',
};

function findOrder({ user }: ClientRequest, uuid = ''): Order {
  const order = user.orders.find(uuid);
  if (!order) throw new Refusal(404, 'There is no such order.');
  return order;
}

function readAccountAndSecurity(request: ClientRequest) {
  const body = readBody(request, { accountUuid: 'text', securityUuid: 'text' });
  const account =
    request.user.findAccount(body.accountUuid) ?? refuse('This account is not known.');
  const security =
    request.world.market.byUuid(body.securityUuid) ?? refuse('This security is not known.');
  if (account.platformStatus !== 'Active') throw new Refusal(403, 'This account can’t trade.');
  return { account, security };
}

function readTerms(request: ClientRequest) {
  const body = readBody(request, { type: 'text', duration: 'text' });
  const type = oneOf(body.type, ['Market', 'Limit'], 'type');
  const durations = ['Day', 'GoodTillCanceled', 'GoodTillExtendedDay'] as const;
  const duration = oneOf(body.duration, durations, 'duration');
  const limitPrice =
    type === 'Limit' ? readBody(request, { limitPrice: 'number' }).limitPrice : undefined;
  if (limitPrice !== undefined && limitPrice <= 0) refuse('The limit has to be more than 0.');
  return { type, duration, limitPrice };
}

/** What the client wants to trade: a number of shares, or what a sum of money buys. */
function readOrder(request: ClientRequest) {
  const place = readAccountAndSecurity(request);
  const terms = readTerms(request);
  const body = readBody(request, { action: 'text', quantityMode: 'text' });
  const action = oneOf(body.action, ['Buy', 'Sell'], 'action');
  const price = terms.limitPrice ?? marketPrice(place.security, action);
  const mode = oneOf(body.quantityMode, ['Quantity', 'Dollar'], 'quantityMode');
  if (mode === 'Quantity') {
    const { quantity } = readBody(request, { quantity: 'number' });
    return { ...place, ...terms, action, quantity, price };
  }
  const { dollarValue } = readBody(request, { dollarValue: 'number' });
  const quantity = round(dollarValue / price, 4);
  return { ...place, ...terms, action, quantity, price, dollarValue };
}

function check(request: ClientRequest, order: Parameters<typeof objectionTo>[0]) {
  const objection = objectionTo(order, request.user.linkedTo(order.account));
  if (objection) refuse(objection);
}

export const orderRoutes = clientRoutes('/api/v1', {
  'GET /orders': (request) => {
    const { query, user } = request;
    const accounts = accountsAsked(request);
    const isInGroup =
      GROUPS[oneOf(query.get('status-group') ?? 'All', Object.keys(GROUPS), 'status-group')];
    const from = (query.get('from-date') ?? '').slice(0, 10);
    const security = query.get('underlying-security-uuid');
    const orders = user.orders.all.filter(
      (order) =>
        accounts.includes(order.account) &&
        isInGroup?.(order) &&
        dayOf(order.created) >= from &&
        (!security || order.security.uuid === security),
    );
    const sortBy = query.get('sort-by') || '-createdDateTime';
    return ok(paged(request, sorted(orders.map(toReply), sortBy, SORTING)));
  },
  'GET /orders/executions': (request) => {
    const order = findOrder(request, request.query.get('order-uuid') ?? '');
    const money = (amount: number) => ({ amount, currencyCode: order.security.currency });
    const executions = order.fills.map(({ quantity, price }, index) => ({
      executionUuid: `${order.uuid}-${index + 1}`,
      filledQuantity: quantity,
      filledPrice: money(price),
      totalValue: money(round(quantity * price)),
    }));
    return ok(paged(request, executions));
  },

  'POST /order-entry/stock': (request) => {
    const { account, security } = readAccountAndSecurity(request);
    return ok({ sharesOwned: { amount: heldOf(account, security) } });
  },
  'POST /order-entry/stock/order-impact': (request) => {
    const { account, security, action, quantity, price } = readOrder(request);
    const { orderUuid } = request.body as { orderUuid?: string };
    const filled = orderUuid ? filledOf(findOrder(request, orderUuid)) : 0;
    const value = round(quantity * price).toFixed(2);
    const isShort = action === 'Sell' && round(quantity - filled, 4) > heldOf(account, security);
    return ok({
      clientSideAction: isShort ? 'Short' : action,
      quantity,
      price,
      tradeValue: value,
      tradeValueCalculationLabel: `${value} ${security.currency}`,
      estimatedCommissions: TRADE_FEE,
    });
  },
  'POST /order-entry/stock/submit': (request) => {
    const { clientOrderId } = readBody(request, { clientOrderId: 'text' });
    if (!clientOrderId || clientOrderId.length > LONGEST_CLIENT_NUMBER) {
      refuse(`"clientOrderId" has 1 to ${LONGEST_CLIENT_NUMBER} characters.`);
    }
    const { user, world } = request;
    const known = user.orders.all.find((order) => order.clientOrderId === clientOrderId);
    if (known) return ok({ orderUuid: known.uuid });
    const { price: _, ...order } = readOrder(request);
    check(request, order);
    const placed = user.orders.place(
      { ...order, clientOrderId, created: world.now() },
      exchangeStatusOf(world),
    );
    return ok({ orderUuid: placed.uuid });
  },
  'PUT /order-entry/stock/{uuid}': (request) => {
    const order = findOrder(request, request.params.uuid);
    if (!isOpen(order)) throw new Refusal(409, 'This order is no longer open.');
    const terms = { ...readTerms(request), ...readBody(request, { quantity: 'number' }) };
    const rest = round(terms.quantity - filledOf(order), 4);
    if (rest <= 0) refuse('So much of it has been filled already.');
    check(request, { ...order, ...terms, quantity: rest });
    request.user.orders.change(order, terms, exchangeStatusOf(request.world));
    return ok({});
  },
  'DELETE /order-entry/{uuid}': (request) => {
    const order = findOrder(request, request.params.uuid);
    if (order.status === 'Executed') throw new Refusal(409, 'This order has been executed.');
    if (isOpen(order)) request.user.orders.cancel(order);
    return ok();
  },
});
