import { screen } from '@testing-library/react-native';
import { openFirm, openFlow } from '../testing/openFlow';

test('offers the three ways', async () => {
  openFirm();
  await openFlow();
  expect(await screen.findByText('Deposit money')).toBeOnTheScreen();
});
