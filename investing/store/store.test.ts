import { reloadWidgets } from '@tolvar/platform/widgets';
import { createMigrate, type PersistedState } from 'redux-persist';
import { answerWith, createTestStore } from '../testing/shell';
import { fetchFractionalRolloutFeature } from '../user/slices';
import { migrations } from './registerReducers';
import { watchlistsMiddleware } from './watchlistsMiddleware';

jest.mock('@tolvar/platform/widgets', () => ({ reloadWidgets: jest.fn() }));

test.each([
  [undefined, ['welcome']],
  [0, ['form', 'oaaPersist', 'welcome']],
  [1, ['form', 'oaaPersist', 'welcome', 'withdrawPersist']],
])('what is stored by version %s keeps %j', async (version, names) => {
  const state = { welcome: 1, form: 1, oaaPersist: 1, withdrawPersist: 1 };
  const stored = { ...state, _persist: { version, rehydrated: true } } as PersistedState;
  const { _persist, ...restored } = { ...(await createMigrate(migrations)(stored, 1)) };
  expect(Object.keys(restored).sort()).toEqual(names);
});

test.each([
  ['watchlist/delete/fulfilled', 1],
  ['watchlist/delete/rejected', 0],
  ['watchlist/summaries/fulfilled', 0],
])('%s has the widgets drawn anew: %d', (type, times) => {
  const next = jest.fn();
  watchlistsMiddleware({ dispatch: jest.fn(), getState: jest.fn() })(next)({ type });
  expect(reloadWidgets).toHaveBeenCalledTimes(times);
  expect(next).toHaveBeenCalledWith({ type });
  jest.mocked(reloadWidgets).mockClear();
});

test('what a feature loads reaches the slices below it', () => {
  const store = createTestStore();
  const settle = (type: string, payload?: unknown, arg?: object) =>
    store.dispatch({ type, payload, meta: { arg } });

  settle('watchlist/getDetails/fulfilled', { id: 'tech' });
  settle('watchlist/getDetails/rejected', 'Not found');
  settle('watchlist/add/pending');
  expect(store.getState().watchlist).toMatchObject({
    selectedWatchlist: { id: 'tech' },
    detailsError: 'Not found',
    isLoadingSummaries: true,
  });
  settle('watchlist/summaries/fulfilled', []);
  expect(store.getState().watchlist).toMatchObject({
    selectedWatchlist: null,
    isLoadingSummaries: false,
  });

  settle('marketData/getMarketData/pending');
  settle('marketData/getMarketData/pending');
  settle('marketData/getMarketData/fulfilled', [{ securityUuid: 'a', last: 1, bid: 2 }]);
  settle('marketData/getMarketData/fulfilled', [{ securityUuid: 'a', last: 3 }]);
  expect(store.getState().marketData).toMatchObject({
    pendingCount: 0,
    entities: { a: { last: 3, bid: 2 } },
  });

  const chip = { chipName: 'positions-chip' };
  settle('marketEvents/fetchCalendarEvents/fulfilled', { splits: [] }, chip);
  settle('marketEvents/fetchCalendarEvents/rejected', 'Too busy', chip);
  expect(store.getState().marketEvents).toEqual({
    events: { 'positions-chip': { splits: [] } },
    error: { 'positions-chip': 'Too busy' },
    isInitialCallDone: { 'positions-chip': true },
  });

  settle('positions/fetchPositionsSummary/fulfilled', [{ security: { symbol: 'ZQRA' } }]);
  settle('positions/fetchPositionsSummary/rejected', 'Too busy');
  expect(store.getState().positionsSummary).toMatchObject({
    hasPositions: true,
    positionsSymbols: ['ZQRA'],
    error: 'Too busy',
  });
  settle('user/fetchRoles/fulfilled', ['Trader']);
  settle('user/fetchRoles/rejected', 'Too busy');
  expect(store.getState().userRoles).toMatchObject({ data: [], error: 'Too busy' });
});

test.each([
  ['Active', 'Enrolled', true],
  ['Completed', 'Targeted', false],
  ['Paused', 'Enrolled', false],
  [undefined, undefined, false],
])('a rollout that is %s for a client who is %s', async (status, enrolment, isEnrolled) => {
  const feature = status && { status, enrollmentInformation: { status: enrolment } };
  answerWith({ 'GET /v2/staggered-rollout/features/fractional%20orders': { feature } });
  const store = createTestStore();
  await store.dispatch(fetchFractionalRolloutFeature('fractional orders'));
  expect(store.getState().staggeredRollout).toEqual({
    fractionalOrdersEnrollmentIsLoading: false,
    fractionalOrdersEnrolled: isEnrolled,
  });
});
