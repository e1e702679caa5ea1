import { DefaultTheme, type Theme as NavigationTheme } from '@react-navigation/native';
import {
  selectAppColorScheme,
  selectTheme,
  setDeviceScheme,
  Theme,
  useMount,
} from '@tolvar/common-kit';
import { useTheme } from '@tolvar/common-kit/shell-context';
import { setUserProperty } from '@tolvar/platform/analytics';
import { setAppBackground } from '@tolvar/platform/window-background';
import { useEffect, useMemo } from 'react';
import { Appearance, type ColorSchemeName } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';

export { useTheme };

export function useNavigationTheme(): NavigationTheme {
  const { dark, colors } = useTheme();
  return useMemo(
    () => ({
      ...DefaultTheme,
      dark,
      colors: {
        primary: colors.green.lvl4,
        background: colors.background,
        card: colors.background,
        text: colors.text,
        border: colors.border,
        notification: colors.green.lvl4,
      },
    }),
    [dark, colors],
  );
}

const toScheme = (scheme: ColorSchemeName | null) => (scheme === 'dark' ? Theme.Dark : Theme.Light);

/** Keeps the phone's appearance, the store and the window in step with the client's choice. */
export function useAppInterfaceStyle() {
  const dispatch = useDispatch();
  const themeName = useSelector(selectTheme);
  const scheme = useSelector(selectAppColorScheme);
  const { background } = useTheme().colors;

  useEffect(() => setAppBackground(background), [background]);

  useEffect(() => {
    const isOwn = themeName === Theme.Light || themeName === Theme.Dark;
    Appearance.setColorScheme?.(isOwn ? themeName : 'unspecified');
  }, [themeName]);

  useMount(() => {
    dispatch(setDeviceScheme(toScheme(Appearance.getColorScheme())));
    const subscription = Appearance.addChangeListener(({ colorScheme }) =>
      dispatch(setDeviceScheme(toScheme(colorScheme))),
    );
    return () => subscription.remove();
  });

  useEffect(() => {
    setUserProperty('color_theme_up', `${scheme}_mode`).catch(() => undefined);
  }, [scheme]);

  return {
    barStyle: scheme === Theme.Dark ? ('light-content' as const) : ('dark-content' as const),
  };
}
