import { waitFor } from '@testing-library/react-native';
import { ProfileState } from '../../store/ProfileState';
import { BELOW, openEdit, press, type } from '../../testing/openEdit';

const ID = 'address-component';

test('an address that is typed back to what it was is no change', async () => {
  const { routes } = await openEdit('Address');
  await type('canadian-address-form-city-town-input', 'Ottawa');
  await type('canadian-address-form-city-town-input', 'Toronto');
  await press('employment-residential-address-screen-header-back-button');
  expect(routes()).toEqual(BELOW);
});

test('a move abroad brings its taxes along, and is reviewed', async () => {
  const { calls, routes } = await openEdit('Address');
  const picker = `${ID}-residential-country-picker`;
  await press(`${picker}-input`);
  await type(`${picker}-dialog-search-input`, 'Germany');
  await press(`${picker}-dialog-option-de`);
  await press('confirmation-message-continue-button');
  await type('international-address-form-street-address-input', 'Lindenweg 4');
  await type('international-address-form-city-town-input', 'Bonn');
  await type('international-address-form-state-province-input', 'NRW');
  await type('international-address-form-postal-code-input', '53111');
  await press('save-button');
  await press('tax-change-confirmation-dialog-primary-button');
  await type('tin-input-0', 'DE12345');
  await press('international-tax-update-dialog-dialog-save-button');

  await waitFor(() => expect(routes()).toEqual(BELOW));
  expect(calls().filter((call) => call.startsWith('PATCH'))).toEqual([
    'PATCH /tax-residency/other-jurisdiction',
    'PATCH /customer-residential-address',
  ]);
  expect(ProfileState.pendingAddress?.city).toBe('Bonn');
});
