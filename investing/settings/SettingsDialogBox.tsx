import { Box, LoadingView, TypographyBox, useAppTheme } from '@tolvar/common-kit';
import { Button } from '@tolvar/design-system';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import ThemedIcon from '../components/kit/ThemedIcon';
import { LOCALES, t } from '../locales/keys';
export const DEFAULT_SETTINGS_DIALOG_PROPS = {
  withKeyboardSupport: true,
  style: { marginHorizontal: 16 },
} as const;

type SettingsDialogBoxProps = {
  title: string;
  saveDisabled?: boolean;
  staticTestId: string;
  children: ReactNode;
  isLoading?: boolean;
  apiError?: unknown;
  onSave: () => void;
  onCancel: () => void;
};

/** A setting that is changed in a dialog. */
export function SettingsDialogBox({
  title,
  saveDisabled,
  staticTestId,
  children,
  isLoading = false,
  apiError,
  onSave,
  onCancel,
}: SettingsDialogBoxProps) {
  const { background } = useAppTheme().colors;
  const idOf = (part: string) => `${staticTestId}-setting-dialog-box-${part}`;
  // In place of the setting: over it, the end of the message would be cut off.
  if (apiError && !isLoading) return <SettingsDialogApiVitalityGate onGoBack={onCancel} />;
  return (
    <Box borderRadius={8} bg={background} overflow="hidden" testID="setting-dialog-box-scroll">
      <TypographyBox
        variant="DisplayXS"
        role="heading"
        mt={24}
        mb={16}
        mx={24}
        testID={idOf('title')}
      >
        {title}
      </TypographyBox>
      <Box px={24}>{children}</Box>
      <Box flexDirection="row" justifyContent="flex-end" m={24}>
        <Box mr={16}>
          <Button
            title={t(LOCALES.common.cancel)}
            variant="TextSecondary"
            widthSize="padding"
            onPress={onCancel}
            testID={idOf('cancel')}
          />
        </Box>
        <Button
          title={t(LOCALES.common.save)}
          variant="TextPrimary"
          widthSize="padding"
          isDisabled={saveDisabled}
          onPress={onSave}
          testID={idOf('save')}
        />
      </Box>
      {isLoading && (
        <Box
          style={StyleSheet.absoluteFill}
          borderRadius={12}
          bg={background}
          testID={idOf('loading')}
        >
          <LoadingView isLoading />
        </Box>
      )}
    </Box>
  );
}

const errorTexts = LOCALES.screens.settings.error;

export function SettingsDialogApiVitalityGate({ onGoBack }: { onGoBack: () => void }) {
  const { background } = useAppTheme().colors;
  return (
    <Box width="100%" bg={background} borderRadius={8} px={24} pb={24}>
      <Box alignItems="center" mt={24} mb={16}>
        <ThemedIcon name="technicalProblem" size={128} />
      </Box>
      <TypographyBox variant="DisplayXS" role="heading" mb={16} testID="settings-dialog-title">
        {t(errorTexts.title)}
      </TypographyBox>
      <TypographyBox mb={24} testID="settings-dialog-description">
        {t(errorTexts.description)}
      </TypographyBox>
      <Box alignItems="flex-end">
        <Button
          title={t(LOCALES.common.goBack)}
          variant="TextPrimary"
          widthSize="padding"
          onPress={onGoBack}
          testID="settings-dialog-go-back"
        />
      </Box>
    </Box>
  );
}
