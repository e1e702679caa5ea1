import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { ProfileState } from '../../store/ProfileState';
import { openEdit } from '../../testing/openEdit';

const CHANGE_NAME = 'PATCH /api/v1/customers/me/profile/customer-name';

const type = async (name: string) =>
  fireEvent.changeText(await screen.findByTestId('firstName-input'), name);
const press = (id: string) => fireEvent.press(screen.getByTestId(id));

test('a change is sent once, shows as reviewed and closes the screen', async () => {
  const { calls, routes } = await openEdit('Name');
  await type('Avril');
  await act(async () => {
    fireEvent.press(screen.getByTestId('save-button'));
    fireEvent.press(screen.getByTestId('save-button'));
  });
  await waitFor(() => expect(routes()).toEqual(['Home', 'Profile']));
  expect(calls()).toEqual(['PATCH /customer-name']);
  expect(ProfileState.personalProfile?.pendingProfile?.customerName?.firstName).toBe('Avril');
  expect(screen.getByText('Your profile has been updated.')).toBeOnTheScreen();
});
