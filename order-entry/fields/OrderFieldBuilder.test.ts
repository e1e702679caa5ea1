import type { OrderMode } from '../model/enums';
import type { OrderEntrySymbol } from '../model/types';
import { StateManager } from '../state/StateManager';
import { OrderFieldBuilder } from './OrderFieldBuilder';

function build(symbol?: OrderEntrySymbol, orderMode: OrderMode = 'Stock') {
  const stateManager = new StateManager();
  stateManager.getCurrentContext().setCurrentSymbol(symbol);
  return new OrderFieldBuilder(symbol, orderMode, stateManager).buildDefaultFields();
}

test('a new order starts from these fields', () => {
  expect(Object.keys(build({ listingMarket: 'NYSE' }))).toEqual([
    'route',
    'subRoute',
    'symbol',
    'action',
    'duration',
    'quantity',
    'quantityMode',
    'orderType',
    'dollarValue',
  ]);
});

test.each([
  ['S&P INDEX', true, true],
  ['TSX', true, false],
  ['NASDAQ', false, true],
  ['LSE', false, false],
  ['', false, false],
  [undefined, false, false],
])('the market %s fixes the route: %s, the sub-route: %s', (listingMarket, route, subRoute) => {
  expect(build({ listingMarket })).toMatchObject({
    route: { readOnly: route, required: true },
    subRoute: { readOnly: subRoute, required: true },
  });
});

test('a strategy counts neither shares nor dollars', () => {
  const symbol = { listingMarket: 'NYSE' };
  expect(build(symbol).quantityMode?.options).toEqual(['Quantity', 'Dollar']);
  expect(build(symbol, 'Strategy').quantityMode?.options).toEqual([]);
});
