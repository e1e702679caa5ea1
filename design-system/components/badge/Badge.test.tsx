import { render, screen } from '@testing-library/react-native';
import { Badge, Divider, FernlightProvider } from '../../index';

test('a badge takes its colours from type and variant', async () => {
  await render(
    <FernlightProvider>
      <Badge
        testID="pending"
        type="Pending"
        variant="SecondaryMedium"
        text="On hold"
        iconName="schedule"
      />
      <Badge testID="dot" type="NeutralGrey" variant="Dot" />
    </FernlightProvider>,
  );
  expect(screen.getByTestId('pending')).toHaveStyle({
    backgroundColor: '#FFF2E9',
    borderRadius: 1000,
  });
  expect(screen.getByTestId('pending-label')).toHaveStyle({ color: '#B34B0B', lineHeight: 18 });
  expect(screen.getByTestId('pending-icon')).toBeOnTheScreen();
  expect(screen.getByTestId('dot')).toHaveStyle({
    width: 8,
    height: 8,
    backgroundColor: '#78899F',
  });
});

test.each([
  ['LightThick', { height: 8, borderStyle: 'solid', backgroundColor: '#CED6E2' }],
  ['FadedLine', { height: 1, borderStyle: 'solid', backgroundColor: '#F2F2F8' }],
  ['NormalDash', { height: 2, borderStyle: 'dashed', borderColor: '#CED6E2' }],
] as const)('a divider of variant %s', async (variant, look) => {
  await render(
    <FernlightProvider>
      <Divider variant={variant} testID="line" style={{ left: -16 }} />
    </FernlightProvider>,
  );
  expect(screen.getByTestId('line')).toHaveStyle(look);
  expect(screen.getByTestId('line').parent).toHaveStyle({ left: -16, overflow: 'hidden' });
});
