import { initTranslations, textOf } from '@tolvar/common-kit/translation';
import { investingOaaLocales } from '.';
import { localeOAAAccountDetailTypePath, localeOAAApplicationTypePath } from './accountNames';

beforeAll(() => initTranslations({ investingOaa: investingOaaLocales.en }));

test('every kind of account has a name, and a managed one that of its twin', () => {
  const nameless = [localeOAAApplicationTypePath, localeOAAAccountDetailTypePath].flatMap((names) =>
    Object.keys(names).filter((type) => !textOf(names, type, '')),
  );
  expect(nameless).toEqual([]);
  expect(textOf(localeOAAApplicationTypePath, 'sorv_rrsp', '')).toBe('RSP');
});
