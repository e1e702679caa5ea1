import { getTestId, useDialog } from '@tolvar/common-kit';
import { LOCALES, t } from '../../locales/keys';

const maxSecuritiesCount = 50;

/** How many securities a watchlist takes, and how the client learns that theirs is full. */
export function useMaximumSecuritiesModal(baseId: string) {
  const { openDialog, closeDialog } = useDialog();
  const { title, body } = LOCALES.quote.maximumSymbols;
  const openMaximumSecuritiesModal = () =>
    openDialog({
      title: t(title),
      body: t(body, { maxCount: maxSecuritiesCount }),
      parentId: getTestId({ baseId, id: 'maximum-symbols' }),
      buttons: [{ label: t(LOCALES.common.ok), onPress: closeDialog }],
    });
  return { openMaximumSecuritiesModal, maxSecuritiesCount };
}
