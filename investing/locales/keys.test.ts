import { LOCALES } from './keys';

test('a leaf is named by its place', () => {
  expect(LOCALES.common.error.general).toBe('investing:common.error.general');
  expect(LOCALES.tipRanks.companyInfo.ratingValues['N/A']).toBe(
    'investing:tipRanks.companyInfo.ratingValues.N/A',
  );
});
