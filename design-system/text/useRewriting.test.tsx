import { fireEvent, render, screen } from '@testing-library/react-native';
import { createRef, type ReactElement, useState } from 'react';
import { CurrencyInput, FernlightProvider, MaskedInput, type TextInputHandle } from '../index';

const ref = createRef<TextInputHandle>();

function Holder({ first, draw }: { first: string; draw: (field: FieldProps) => ReactElement }) {
  const [value, onChangeText] = useState(first);
  return draw({ ref, testID: 'field', value, onChangeText });
}
type FieldProps = {
  ref: typeof ref;
  testID: string;
  value: string;
  onChangeText: (text: string) => void;
};

const d = /\d/;
const mask = (field: FieldProps) => <MaskedInput {...field} mask={[d, d, d, ' - ', d, d]} />;
const money = (field: FieldProps) => <CurrencyInput {...field} precision={0} maxValue={9999} />;
const noLetters = ({ onChangeText, ...field }: FieldProps) => (
  <CurrencyInput
    {...field}
    formatType="none"
    onChangeText={(text) => /^\d*$/.test(text) && onChangeText(text)}
  />
);

test.each([
  ['a digit goes over a separator', mask, '1234', '129|3 - 4', '129| - 34'],
  ['a full mask takes no more', mask, '12345', '129|3 - 45', '12|3 - 45'],
  ['a group moves its mark', money, '123', '19|23', '1,9|23'],
  ['an amount is too high', money, '1234', '1,29|34', '1,2|34'],
  ['the caller refuses a letter', noLetters, '1234', '12a|34', '12|34'],
  ['the text stays as it was typed', noLetters, '1234', '129|34', undefined],
])('%s: the cursor stays where the client types', async (_, draw, first, typed, expected) => {
  await render(
    <FernlightProvider>
      <Holder first={first} draw={draw} />
    </FernlightProvider>,
  );
  const setSelection = jest.fn();
  Object.assign(ref.current ?? {}, { isFocused: () => true, setSelection });

  const input = () => screen.getByTestId('field');
  const cursor = typed.indexOf('|');
  await fireEvent(input(), 'change', {
    nativeEvent: { selection: { start: cursor, end: cursor } },
  });
  await fireEvent.changeText(input(), typed.replace('|', ''));

  if (!expected) return expect(setSelection).not.toHaveBeenCalled();
  const at = expected.indexOf('|');
  expect(input().props.value).toBe(expected.replace('|', ''));
  expect(setSelection.mock.calls).toEqual([[at, at]]);
});
