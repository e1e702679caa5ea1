import { getEventTimeET } from '@tolvar/common-kit';
import { LOCALES, t } from '../locales/keys';
import type { NewsHeaderDTO } from '../model/routes';

const { today, yesterday } = LOCALES.common.time;

/** When an article came out, and who wrote it. */
export function getPublication({ published, authors }: NewsHeaderDTO) {
  const words = { todayText: t(today), yesterdayText: t(yesterday) };
  return {
    published: published ? getEventTimeET(published, words) : '',
    source: authors?.map(({ name }) => name).join(', '),
  };
}
