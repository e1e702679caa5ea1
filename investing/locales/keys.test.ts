import { registerTexts } from '../testing/open';
import { LOCALES } from './keys';
import { type IAKey, useIATranslation } from './useIATranslation';

beforeAll(registerTexts);

test('a leaf is named by its place', () => {
  expect(LOCALES.common.error.general).toBe('investing:common.error.general');
  expect(LOCALES.tipRanks.companyInfo.ratingValues['N/A']).toBe(
    'investing:tipRanks.companyInfo.ratingValues.N/A',
  );
});

const ratings: Record<string, string> = LOCALES.tipRanks.companyInfo.ratingValues;

test.each<[IAKey, Record<string, unknown>, string]>([
  [(locales) => locales.common.tryAgain, {}, 'Try again'],
  [LOCALES.common.tryAgain, {}, 'Try again'],
  ['common.tryAgain', {}, 'Try again'],
  [[ratings.ModerateBuy, '--'], {}, 'Moderate buy'],
  [[ratings['N/A'], '--'], {}, 'N/A'],
  [[ratings.Unheard, '--'], {}, '--'],
  [['investing:common.unheard', '--'], {}, '--'],
  [LOCALES.common.shares, { count: 1 }, 'Share'],
  [LOCALES.common.shares, { count: 0 }, 'Shares'],
  [
    LOCALES.quote.addToWatchlist.isAddedTo,
    { count: 3, symbol: 'AT&T' },
    'AT&T added to 3 watchlists',
  ],
])('%s with %j', (key, options, text) => {
  expect(useIATranslation().t(key, options)).toBe(text);
});
