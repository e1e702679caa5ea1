import { fireEvent, render, screen } from '@testing-library/react-native';
import { type CheckboxElement, CheckboxGroup, FernlightProvider } from '../../index';

const elements = (...states: boolean[]): CheckboxElement[] =>
  states.map((state, index) => ({ id: String(index), state, label: `Account ${index}` }));

test.each([
  ['selects all when none is', elements(false, false), 'All', [true, true]],
  ['selects the rest when some are', elements(true, false), 'All', [true, true]],
  ['clears all when all are', elements(true, true), 'All', [false, false]],
  ['flips one alone', elements(true, true), 'Account 1', [true, false]],
])('%s', async (_, before, pressed, after) => {
  const onValueChange = jest.fn<void, [CheckboxElement[]]>();
  await render(
    <FernlightProvider>
      <CheckboxGroup
        selectAllCheckboxLabel="All"
        checkboxElements={before}
        onValueChange={onValueChange}
      />
    </FernlightProvider>,
  );
  await fireEvent.press(screen.getByText(pressed));
  expect(onValueChange.mock.lastCall?.[0].map(({ state }) => state)).toEqual(after);
});
