import { translate } from '@tolvar/common-kit/translation';
import { TranslationsManager } from '../registries/translationsManager';
import { Translation } from './Translation';

test('texts of the shell and of a line of business, each under its own name', () => {
  TranslationsManager.clear();
  TranslationsManager.add('investing', { en: { title: 'Hi {{name}}' } });
  TranslationsManager.add('common', { en: { common: { ok: 'Replaced' } } });
  Translation.initialize(TranslationsManager);
  expect(translate('title', { ns: 'investing', name: '<A & B>' })).toBe('Hi <A & B>');
  expect(translate('common:common.ok')).toBe('Ok');
  expect(translate('investing:nothing')).toBe('investing:nothing');
});
