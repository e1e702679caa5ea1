import { trimObject } from './trimObject';

test('texts lose the blanks around them, in the records inside too, and all else stays', () => {
  const persons = [{ name: ' A ' }];
  const employer = {
    name: ' Northern Lights ',
    address: { city: 'Toronto ', unit: '' },
    phone: null,
    persons,
  };
  expect(trimObject(employer)).toEqual({
    name: 'Northern Lights',
    address: { city: 'Toronto', unit: '' },
    phone: null,
    persons,
  });
  expect(employer.address.city).toBe('Toronto ');
});
