import { parse } from 'valibot';
import { executionsPage, newsPage } from './replies';

test('an article without a date doesn’t cost the list', () => {
  expect(parse(newsPage, { data: [{ id: 'n1', published: null }] }).data).toHaveLength(1);
});

test.each([40, { amount: 40, currencyCode: 'CAD' }])('a price of %j is read', (filledPrice) => {
  const { data } = parse(executionsPage, { data: [{ executionUuid: 'e1', filledPrice }] });
  expect(data[0]?.filledPrice).toEqual(filledPrice);
});
