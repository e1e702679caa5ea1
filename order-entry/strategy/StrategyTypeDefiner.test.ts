import type { StrategyTypes } from '../model/enums';
import type { StrategyLeg } from '../model/types';
import { StrategyTypeDefiner } from './StrategyTypeDefiner';

/** "Buy 1 Call 100 A" is an option leg of the expiration A, "Buy 100" are shares. */
function parse(text: string): StrategyLeg {
  const [action, quantity, optionType, strike, expiry] = text.split(' ');
  return {
    action: action === 'Buy' ? 'Buy' : 'Sell',
    quantity: Number(quantity),
    legType: optionType ? 'Option' : 'Stock',
    ...(optionType && {
      optionType: optionType === 'Call' ? 'Call' : 'Put',
      strikePrice: Number(strike),
      expiryDateTime: expiry ?? 'A',
    }),
  };
}

test.each<[string, StrategyTypes]>([
  ['Buy 1 Call 100, Buy 1 Put 100', 'Straddle'],
  ['Sell 1 Call 100, Sell 1 Put 100', 'Straddle'],
  ['Buy 1 Call 110, Buy 1 Put 100', 'Strangle'],
  ['Buy 1 Call 100 B, Sell 1 Call 100', 'CalendarCall'],
  ['Buy 1 Put 100, Sell 1 Put 110', 'VerticalPut'],
  ['Buy 1 Put 100 B, Sell 1 Put 110', 'DiagonalPut'],
  ['Buy 1 Call 100, Sell 1 Call 100', 'Custom'],
  ['Buy 1 Call 100, Sell 2 Call 110', 'Custom'],
  ['Buy 1 Call 100, Sell 2 Call 120, Buy 1 Call 110', 'ButterflyCall'],
  ['Buy 1 Put 100, Sell 1 Put 110, Buy 1 Put 120', 'Custom'],
  ['Buy 1 Call 100, Sell 1 Call 110, Sell 1 Call 120, Buy 1 Call 130', 'CondorCall'],
  ['Buy 1 Call 100, Sell 1 Call 110, Sell 1 Call 125, Buy 1 Call 130', 'Custom'],
  ['Buy 1 Put 90, Sell 1 Put 100, Sell 1 Call 100, Buy 1 Call 110', 'IronButterfly'],
  ['Buy 1 Put 80, Sell 1 Put 90, Sell 1 Call 110, Buy 1 Call 120', 'IronCondor'],
  ['Buy 1 Put 80, Sell 1 Put 90, Sell 1 Call 110, Buy 1 Call 125', 'Custom'],
  ['Buy 100, Sell 1 Call 100', 'CoveredCall'],
  ['Sell 1 Call 100, Buy 100', 'Custom'],
  ['Buy 100, Buy 1 Put 100', 'MarriedPut'],
  ['Buy 100, Sell 1 Put 100', 'Custom'],
  ['Buy 100, Sell 1 Call 110, Buy 1 Put 90', 'Collar'],
  ['Buy 100, Sell 1 Call 110, Buy 1 Put 90 B', 'Custom'],
  ['Buy 100, Buy 100, Sell 1 Call 100', 'Custom'],
  ['Buy 1 Call 100', 'Custom'],
])('%s: %s', (legs, expected) => {
  expect(StrategyTypeDefiner.define(legs.split(', ').map(parse))).toBe(expected);
});
