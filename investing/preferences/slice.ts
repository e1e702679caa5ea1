import { createAsyncThunk, createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { onSignedOut } from '@tolvar/app';
import { createQueue } from '@tolvar/common-kit';
import { getCurrencyModes } from '../balances/data/currencyModes';
import { toMessage } from '../model/failures';
import { orderEntryAvailableType } from '../model/orders';
import {
  filters,
  type filtersNames,
  ordersSorting,
  positionsSorting,
} from '../model/preferenceValues';
import type { RootState } from '../store/rootState';
import { getPreferences, putPreference } from './api';

/** A security as the search screens hand it over; only these two fields are read here. */
export type SecurityRecord = {
  symbol: string;
  /** A security without it has no quote. */
  securityUuid?: string;
  [field: string]: unknown;
};

export type Preferences = {
  /** For whom the document was last fetched. */
  currentUserName: string;
  orderEntry: { fractionalDisclaimerHidden?: boolean; orderTypeMode?: string };
  balanceCurrencies: Record<string, string>;
  recentSearches: SecurityRecord[];
  recentNewsSearches: SecurityRecord[];
  news: { filter: keyof typeof filtersNames; symbolsOfInterest: string[] };
  hideForMonthBorrowingSDMarginBanner: string | null;
  hiddenPromos?: Record<string, boolean> | null;
  taxSlipsBannerHidden: boolean;
  taxSlipsMovedBannerHidden: boolean;
  discreetModeEnabled?: boolean | null;
  discreetModeMaskEnabled?: boolean | null;
  sortingPreferences?: { positions?: string; orders?: string };
};

const firstMode = (productType: string) => getCurrencyModes(productType)[0]?.key ?? '';

export const initialState: Preferences = {
  currentUserName: '',
  orderEntry: { fractionalDisclaimerHidden: false, orderTypeMode: orderEntryAvailableType.Market },
  balanceCurrencies: Object.fromEntries(
    ['all-accounts', 'SD', 'SORV', 'ALL'].map((key) => [key, firstMode(key)]),
  ),
  recentSearches: [],
  recentNewsSearches: [],
  news: { filter: filters[0], symbolsOfInterest: [] },
  hideForMonthBorrowingSDMarginBanner: null,
  hiddenPromos: { statements: false },
  taxSlipsBannerHidden: false,
  taxSlipsMovedBannerHidden: false,
  discreetModeEnabled: true,
  discreetModeMaskEnabled: false,
  sortingPreferences: {
    positions: positionsSorting.SymbolAZ,
    orders: ordersSorting.LatestToOldest,
  },
};

/** The service may hold nothing where the app reads a record. */
const fillIn = (document: Partial<Preferences> | null | undefined): Partial<Preferences> =>
  Object.fromEntries(
    Object.entries(document ?? {}).map(([key, value]) => [
      key,
      value ?? (RECORDS.includes(key) ? initialState[key as keyof Preferences] : value),
    ]),
  );

const RECORDS = Object.entries(initialState).flatMap(([key, value]) =>
  value !== null && typeof value === 'object' ? [key] : [],
);

// One after the other: a reply begun before a write would bring the old value back.
let queue = createQueue();
let isFetched = false;
onSignedOut(() => {
  queue = createQueue();
  isFetched = false;
});

const slice = createSlice({
  name: 'preferences',
  initialState,
  reducers: {
    /** Replaces whole records, never parts of them. */
    setPreference: (state, { payload }: PayloadAction<Partial<Preferences>>) => ({
      ...state,
      ...payload,
    }),
    /** Drops also what only the service knows of. */
    resetPreferences: () => initialState,
  },
});

export const { setPreference, resetPreferences } = slice.actions;
export default slice.reducer;

type Dispatch = (action: ReturnType<typeof setPreference>) => unknown;
type GetState = () => Pick<RootState, 'preferencesPersist'>;

/** Has to end within its turn in the queue: what comes next writes what this has read. */
async function readDocument(dispatch: Dispatch, known: Partial<Preferences> = {}) {
  dispatch(setPreference({ ...fillIn(await getPreferences()), ...known }));
  isFetched = true;
}

export const fetchPreferenceThunk = createAsyncThunk<
  void,
  string,
  { rejectValue: string; state: RootState }
>('preferences/fetch', (currentUserName, { getState, dispatch, rejectWithValue }) =>
  queue(async () => {
    // What the client before left behind is nobody's business.
    if (getState().preferencesPersist.currentUserName !== currentUserName) {
      dispatch(resetPreferences());
      isFetched = false;
    }
    await readDocument(dispatch, { currentUserName });
  }).catch((error) => rejectWithValue(toMessage(error))),
);

/**
 * The one way to change a preference. The service gets it first, and the whole document with it,
 * so nothing is written before this client's own document has been read.
 */
export const setPreferenceThunk =
  (change: Partial<Preferences> | ((current: Preferences) => Partial<Preferences>)) =>
  (dispatch: Dispatch, getState: GetState): Promise<void> =>
    queue(async () => {
      if (!isFetched) await readDocument(dispatch);
      const current = getState().preferencesPersist;
      const partial = typeof change === 'function' ? change(current) : change;
      await putPreference({ ...current, ...partial });
      dispatch(setPreference(partial));
    });
