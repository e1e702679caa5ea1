import { LOCALES } from '../../locales/keys';
import { useIATranslation } from '../../locales/useIATranslation';

const { docs, slip, slips } = LOCALES.screens.documents.taxSlips.drawer;

/** For example "1 tax slip". */
export function useSlipCount() {
  const { t } = useIATranslation();
  return (count: number) => t(docs, { count, slips: t(count === 1 ? slip : slips) });
}
