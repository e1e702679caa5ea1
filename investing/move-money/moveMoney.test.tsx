import { act, screen } from '@testing-library/react-native';
import { apiClient } from '@tolvar/app';
import { createWorld, serve } from '@tolvar/mock-server/testing';
import { fetchAccounts } from '../accounts/store/slice';
import { open } from '../testing/open';
import { createTestStore } from '../testing/shell';
import { MoveMoneyScreen } from './MoveMoneyScreen';

test('a link that is faster than the accounts waits for them', async () => {
  serve(createWorld(), apiClient);
  const store = createTestStore();
  await open({ MoveMoney: MoveMoneyScreen }, store);
  expect(store.getState().moveMoney.accounts).toHaveLength(0);
  await act(async () => void (await store.dispatch(fetchAccounts())));
  expect(await screen.findByTestId('move-money-options-scroll')).toBeOnTheScreen();
  expect(store.getState().moveMoney.accounts).toHaveLength(3);
});
