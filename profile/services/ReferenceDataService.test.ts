import { ReferenceDataCollection } from './ReferenceDataService';

const toSuggestion = (addressLine: string) => ({
  addressLine,
  streetName: '',
  streetNumber: '',
  streetType: '',
  streetDirection: '',
  postalCode: '',
  countryCode: 'CA',
  province: 'ON',
  city: '',
  unitNumber: '',
});

test('post-office boxes are no suggestion, streets with such names are', () => {
  const boxes = [
    'post office box 1',
    'P.O. Box 1',
    'PO BOX 1',
    'P0 Box 1',
    'Postal Box 1',
    'P Box 1',
  ];
  const streets = ['12 Boxwood Street', '4 Po Boxwood Lane', '7 Shop Box Road'];
  const collection = new ReferenceDataCollection([...boxes, ...streets].map(toSuggestion));
  const kept = collection.toAddressSerchComponent().map(({ addressLine }) => addressLine);
  expect(kept).toEqual(streets);
});
