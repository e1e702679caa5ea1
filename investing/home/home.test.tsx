import { fireEvent, screen } from '@testing-library/react-native';
import { apiClient } from '@tolvar/app';
import { createWorld, serve, takeTimeOf } from '@tolvar/mock-server/testing';
import { open } from '../testing/open';
import { HomeScreen } from './HomeScreen';

jest.mock('@tolvar/auth-mobile', () => ({
  ...jest.requireActual<object>('@tolvar/auth-mobile'),
  useAuthContext: () => ({ signOut: jest.fn() }),
}));

async function show(userId: string, prepare?: (world: ReturnType<typeof createWorld>) => void) {
  const world = createWorld({ start: '2026-11-18T11:00:00-05:00' });
  takeTimeOf(world);
  prepare?.(world);
  const asked = serve(world, apiClient, { userId });
  const store = await open({ Home: HomeScreen, ProfileStack: () => null });
  return { world, asked, store };
}

const press = (testID: string) => fireEvent.press(screen.getByTestId(testID));

test.each([
  ['noorhaddad', 'Let’s get you started', false],
  ['reviewlate', 'The deadline to complete your annual Profile review has passed.', false],
  ['firstaccount', 'Add funds to trade', true],
  ['averyplain', '$50,000.00', true],
])('the home of %s', async (userId, text, hasSearch) => {
  await show(userId);
  expect((await screen.findAllByText(text))[0]).toBeOnTheScreen();
  expect(!!screen.queryByTestId('home-screen-search')).toBe(hasSearch);
});

test('accounts that can’t be loaded are there after another try', async () => {
  const { world } = await show('averyplain', (firm) => {
    firm.trouble({ at: 'GET /api/v3/brokerage-accounts', status: 500 });
    firm.trouble({ at: 'GET /api/v1/account-onboarding/accounts-and-applications', status: 500 });
  });
  await screen.findByTestId('maintenance-title');
  world.mend();
  await press('maintenance-home-try-again');
  expect((await screen.findAllByText('$50,000.00'))[0]).toBeOnTheScreen();
});
