import {
  BottomSheet,
  type BottomSheetRef,
  Box,
  RadioButtonGroup,
  selectTheme,
  setTheme,
  Theme,
  useAnalytics,
  useSafeBoxInsets,
} from '@tolvar/common-kit';
import { useTranslation } from '@tolvar/common-kit/translation';
import type { Ref } from 'react';
import { useDispatch, useSelector } from 'react-redux';

const baseLocale = 'investingOaa:drawers.colourTheme';

export const COLOUR_THEME_ID = {
  DRAWER: 'oaa-colour-theme-drawer',
  OPTION: 'oaa-colour-theme-theme-option',
} as const;

const themeOptionsPosition = [Theme.Light, Theme.Dark, Theme.System];

export function ColourThemeDrawer({ ref }: { ref?: Ref<BottomSheetRef> }) {
  const { t, setSelectedTheme, selectedTheme, themeOptions, bottomInset } = useColourTheme();
  return (
    <BottomSheet
      ref={ref}
      headerTitle={t(`${baseLocale}.title`)}
      headerTitleVariant="BodyM"
      testID={COLOUR_THEME_ID.DRAWER}
    >
      <Box px={24} pb={bottomInset}>
        <RadioButtonGroup
          options={themeOptions}
          selected={selectedTheme}
          setSelected={setSelectedTheme}
          parentId={COLOUR_THEME_ID.OPTION}
        />
      </Box>
    </BottomSheet>
  );
}

export function useColourTheme() {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const { onLogEvent } = useAnalytics();
  const themeName = useSelector(selectTheme);
  const { bottom: bottomInset } = useSafeBoxInsets(24);

  const setSelectedTheme = (index: number) => {
    const theme = themeOptionsPosition[index];
    if (!theme) return;
    dispatch(setTheme(theme));
    onLogEvent('button_click', {
      button_name: theme === Theme.System ? 'systemDefaultMode' : `${theme}Mode`,
    });
  };

  return {
    t,
    setSelectedTheme,
    selectedTheme: themeOptionsPosition.indexOf(themeName),
    themeOptions: themeOptionsPosition.map((theme) => ({
      title: t(`${baseLocale}.themeVariants.${theme}`),
    })),
    bottomInset,
  };
}
