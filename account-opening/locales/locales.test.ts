import { initTranslations, translate } from '@tolvar/common-kit/translation';
import { localeOAAAccountDetailTypePath, localeOAAApplicationTypePath } from '../model';
import { investingOaaLocales } from '.';

beforeAll(() => initTranslations({ investingOaa: investingOaaLocales.en }));

test('every kind of account has a name, and a managed one that of its twin', () => {
  const keys = [localeOAAApplicationTypePath, localeOAAAccountDetailTypePath].flatMap((paths) =>
    Object.values(paths),
  );
  expect(keys.filter((key) => translate(key) === key)).toEqual([]);
  expect(translate(localeOAAApplicationTypePath.sorv_rrsp ?? '')).toBe('RRSP');
});
