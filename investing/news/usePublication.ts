import { getEventTimeET } from '@tolvar/common-kit';
import { LOCALES } from '../locales/keys';
import { useIATranslation } from '../locales/useIATranslation';
import type { NewsHeaderDTO } from '../model/routes';

const { today, yesterday } = LOCALES.common.time;

/** When an article came out, and who wrote it. */
export function usePublication({ published, authors }: NewsHeaderDTO) {
  const { t } = useIATranslation();
  const words = { todayText: t(today), yesterdayText: t(yesterday) };
  return {
    published: published ? getEventTimeET(published, words) : '',
    source: authors?.map(({ name }) => name).join(', '),
  };
}
