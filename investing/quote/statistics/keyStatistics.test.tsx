import { screen } from '@testing-library/react-native';
import type { QuoteDetailsDTO } from '../../market-data/replies';
import { open } from '../../testing/open';
import { KeyStatistics } from './KeyStatistics';

const nothing: QuoteDetailsDTO = {
  securityUuid: 's',
  symbol: 'S',
  isTradable: true,
  isFractionalSharesEligible: false,
};
const stock = { earningsDate: '2026-11-20T00:00:00-05:00', marketCapitalization: 9_000_000_000 };

beforeEach(() =>
  jest.useFakeTimers({ now: new Date('2026-11-18T15:00:00Z'), advanceTimers: true }),
);
afterEach(() => jest.useRealTimers());

test.each<[string, Partial<QuoteDetailsDTO>, string]>([
  ['Previous close', { previousClosePrice: 1234.5 }, '$1,234.50'],
  ['Previous close', {}, '--'],
  ['Dividends', { stock: { dividend: 0.25, dividendYield: 0.0123 } }, '$0.25 (1.23%)'],
  ['Dividends', { stock: { dividend: 0, dividendYield: 0 } }, '$0.00 (0%)'],
  ['Earnings date', { stock }, '(Est.) Nov 20, 2026'],
  ['Earnings date', { stock: { ...stock, earningsDateConfirmed: true } }, 'Nov 20, 2026'],
  ['Market cap', { stock }, '9.00B'],
  ['Last trade', { lastTrade: '2026-11-18T14:59:08Z' }, '9:59:08 am ET'],
  ['Last trade', { lastTrade: '2026-11-17T21:00:00Z' }, 'Nov 17, 2026'],
  ['Listing exchange', { listingMarket: 'TSX', marketTier: 'Tier 1' }, 'TSX - Tier 1'],
  ['Listing exchange', { listingMarket: 'TSX', marketTier: '' }, 'TSX'],
  ['Long MR', { longMarginRequired: 0.3 }, '30%'],
])('%s of %j: %s', async (label, fields, value) => {
  const data = { ...nothing, ...fields };
  await open({ Quote: () => <KeyStatistics data={data} isLoadingQuoteDetails={false} /> });
  const id = screen.getByText(label).props.testID.replace(/label$/, 'value');
  expect(screen.getByTestId(id)).toHaveTextContent(value);
});
