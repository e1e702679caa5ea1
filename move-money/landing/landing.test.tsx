import { fireEvent, screen } from '@testing-library/react-native';
import { takeTimeOf } from '@tolvar/mock-server/testing';
import { openFirm, openFlow } from '../testing/openFlow';

test('offers the three ways', async () => {
  openFirm();
  await openFlow();
  expect(await screen.findByText('Deposit money')).toBeOnTheScreen();
});
