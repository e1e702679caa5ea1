import { LOCALES, t } from '../../locales/keys';

const { docs, slip, slips } = LOCALES.screens.documents.taxSlips.drawer;

/** For example "1 tax slip". */
export const countSlips = (count: number) =>
  t(docs, { count, slips: t(count === 1 ? slip : slips) });
