import { initTranslations, translate, translateList } from './translation';

beforeAll(() =>
  initTranslations({
    translation: { common: { ok: 'OK' } },
    quote: {
      added: '{{symbol}} added to {{count}} list',
      added_plural: '{{symbol}} added to {{count}} lists',
      steps: ['one', 'two'],
    },
  }),
);

test.each([
  ['common.ok', {}, 'OK'],
  ['quote:added', { symbol: '<A&B>', count: 1 }, '<A&B> added to 1 list'],
  ['quote:added', { symbol: 'A', count: 0 }, 'A added to 0 lists'],
  ['quote:missing.key', {}, 'quote:missing.key'],
  ['quote:missing', { defaultValue: '' }, ''],
  [['quote:missing', 'common.ok'], {}, 'OK'],
  [['quote:missing', '--'], {}, '--'],
  ['common', {}, 'common'],
  ['', {}, ''],
])('%j with %j', (key, options, text) => {
  expect(translate(key, options)).toBe(text);
});

test('lists stay lists', () => {
  expect(translateList('quote:steps')).toEqual(['one', 'two']);
});
