import { act, renderHook } from '@testing-library/react-native';
import { FernlightProvider, useFernlightProvider } from '@tolvar/design-system';
import type { ReactNode } from 'react';
import { AppThemeContextProvider, useAppTheme } from './appTheme';
import { selectAppColorScheme, setDeviceScheme, setTheme, themeReducer } from './themeSlice';

test.each([
  ['system', 'dark', 'dark'],
  ['system', null, 'light'],
  ['light', 'dark', 'light'],
  ['dark', 'light', 'dark'],
] as const)('choice %s on a phone in %s gives %s', (choice, device, scheme) => {
  const theme = [setTheme(choice), setDeviceScheme(device)].reduce(themeReducer, undefined);
  expect(theme && selectAppColorScheme({ theme })).toBe(scheme);
});

const Surroundings = ({ children }: { children: ReactNode }) => (
  <FernlightProvider>
    <AppThemeContextProvider>{children}</AppThemeContextProvider>
  </FernlightProvider>
);

test('the colours follow the palette into the dark', async () => {
  const { result } = await renderHook(
    () => ({ app: useAppTheme(), fernlight: useFernlightProvider() }),
    { wrapper: Surroundings },
  );
  const light = result.current.app;
  expect(light).toMatchObject({
    dark: false,
    colors: { backgroundHighlighted: light.colors.grey.lvl2 },
  });
  await act(async () => result.current.fernlight.setDarkMode(true));
  const { dark, colors } = result.current.app;
  expect(dark).toBe(true);
  expect(colors.background).not.toBe(light.colors.background);
  expect(colors.backgroundHighlighted).toBe(colors.grey.lvl3);
});

test('outside any provider the light colours are whole', async () => {
  const { result } = await renderHook(useAppTheme);
  expect(result.current.dark).toBe(false);
  expect(Object.values(result.current.colors)).not.toContain(undefined);
});
