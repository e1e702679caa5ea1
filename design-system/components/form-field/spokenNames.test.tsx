import { render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import {
  CurrencyInput,
  FernlightProvider,
  Input,
  MaskedInput,
  NumberInput,
  PhoneInput,
  TextArea,
} from '../../index';

test.each<[string, ReactElement]>([
  ['text', <Input key="0" label="Field" />],
  ['mask', <MaskedInput key="0" label="Field" />],
  ['amount', <CurrencyInput key="0" label="Field" />],
  ['number', <NumberInput key="0" label="Field" value="1" />],
  ['free text', <TextArea key="0" label="Field" value="" />],
  ['phone number', <PhoneInput key="0" phoneInputProps={{ label: 'Field' }} />],
])('a screen reader calls the field for a %s by its label', async (_, field) => {
  await render(<FernlightProvider>{field}</FernlightProvider>);
  expect(screen.getByLabelText('Field')).toHaveProp('allowFontScaling', false);
});
