import { fireEvent, render, screen } from '@testing-library/react-native';
import { openInApp } from '@tolvar/platform/openers';
import { MarkdownView } from './MarkdownView';

jest.mock('@tolvar/platform/openers', () => ({ openInApp: jest.fn(async () => undefined) }));

test.each([
  ['https://a.example/?q=x%2520y', 'https://a.example/?q=x%20y'],
  ['https://a.example/100%', 'https://a.example/100%'],
])('a link in a list opens %s', async (target, opened) => {
  await render(<MarkdownView>{`Terms\n- See **all** [terms](${target})`}</MarkdownView>);
  expect(screen.getByText('•')).toBeOnTheScreen();
  await fireEvent.press(screen.getByText('terms'));
  expect(jest.mocked(openInApp).mock.lastCall?.[0]).toContain(opened);
});
