import { SnackBarContext, type SnackBarItem, snackBarType } from '@tolvar/common-kit/shell-widgets';
import type { TextKey } from '@tolvar/common-kit/translation';
import { useContext } from 'react';
import { LOCALES, t } from '../../locales/keys';
import { useAppDispatch, useAppStore } from '../../store/hooks';
import {
  addWatchlistSymbolThunk,
  fetchSelectedWatchlistThunk,
  removeWatchlistSymbolThunk,
} from '../data/actions';
import { selectChosenWatchlistId } from '../data/selectors';

type Changes = {
  symbol: string;
  securityUuid: string;
  /** The ids of the watchlists that it joins and leaves. */
  added: string[];
  removed: string[];
};

const texts = LOCALES.quote.addToWatchlist;

/** Puts a security into watchlists and takes it out of others; a strip tells what came of it. */
export function useChangeWatchlists(getMessageId: (change: 'added' | 'removed') => string) {
  const dispatch = useAppDispatch();
  const { getState } = useAppStore();
  const { openSnackBar } = useContext(SnackBarContext);

  return async ({ symbol, securityUuid, added, removed }: Changes) => {
    const [adding, removing] = await Promise.all([
      dispatch(addWatchlistSymbolThunk({ watchlistIds: added, securityUuid })),
      dispatch(removeWatchlistSymbolThunk({ watchlistIds: removed, securityUuid })),
    ]);
    const tell = (
      change: 'added' | 'removed',
      { length }: string[],
      hasFailed: boolean,
      done: TextKey,
      failed: TextKey,
    ) =>
      length > 0
        ? [
            {
              text: t(hasFailed ? failed : done, { symbol, count: length }),
              type: hasFailed ? snackBarType.error : snackBarType.success,
              parentId: getMessageId(change),
            },
          ]
        : [];
    const messages: SnackBarItem[] = [
      ...tell('added', added, 'error' in adding, texts.isAddedTo, texts.isNotAddedTo),
      ...tell('removed', removed, 'error' in removing, texts.isRemovedFrom, texts.isNotRemovedFrom),
    ];
    if (messages.length) openSnackBar(messages);
    const id = selectChosenWatchlistId(getState());
    if (id) void dispatch(fetchSelectedWatchlistThunk({ id }));
  };
}
