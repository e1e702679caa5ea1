import { useState } from 'react';
import { AddressSearch } from '../components/address-search/AddressSearch';
import type { AddressRecord } from '../components/address-search/types';
import { Typography } from '../text/Typography';

const PLACE = { city: 'Ottawa', province: 'ON', postalCode: 'K1A 0B1' };
const ADDRESSES = ['12 King St', '140 Kingston Rd', '7 Main St'].map((addressLine) => ({
  addressLine,
  ...PLACE,
}));

const searchAddresses = (text: string) =>
  new Promise<AddressRecord[]>((resolve) => {
    const found = ADDRESSES.filter((address) =>
      address.addressLine.toLowerCase().includes(text.toLowerCase()),
    );
    setTimeout(() => resolve(found), 300);
  });

const STATES = [
  { label: 'Plain', testID: 'address', helpText: 'Your home' },
  { label: 'Focused', isFocused: true },
  { label: 'Error', error: 'Choose an address.' },
  { label: 'Read-only', isReadOnly: true },
  { label: 'Disabled', isDisabled: true },
];

export function AddressSearchPage() {
  const [address, setAddress] = useState('');
  return STATES.map((state) => (
    <AddressSearch
      key={state.label}
      value={address}
      hintText="Search for your address"
      searchInputHintText="Street and number"
      cancelButtonText="Cancel"
      emptyMessage="No address found"
      FooterComponent={<Typography>Enter it by hand</Typography>}
      onSearch={searchAddresses}
      onAddressPress={(found) => setAddress(found.addressLine)}
      style={{ marginBottom: 16 }}
      {...state}
    />
  ));
}
