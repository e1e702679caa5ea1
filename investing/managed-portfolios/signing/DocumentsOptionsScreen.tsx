import {
  Box,
  NavigationHeader,
  PreventNavigationBackAction,
  ProgressLoading,
  SafeArea,
  ScrollView,
  TypographyBox,
  useAppTheme,
} from '@tolvar/common-kit';
import { AcceptedChip } from '@tolvar/common-kit/signing';
import { Button } from '@tolvar/design-system';
import { LOCALES, t } from '../../locales/keys';
import { ImaWarning } from './ImaWarning';
import { DOCUMENT_OPTIONS_ID as ID } from './ids';
import { useDocumentsOptionsScreen } from './useDocumentsOptionsScreen';

const texts = LOCALES.screens.imaDocumentsSign;

/** Names the agreement. The button opens it, or goes home if it was signed or can't be now. */
export function DocumentsOptionsScreen() {
  const { isLoading, isSigned, isAvailable, cta, ...screen } = useDocumentsOptionsScreen();
  const { background } = useAppTheme().colors;
  if (isLoading) return <ProgressLoading />;
  return (
    <PreventNavigationBackAction
      disabled={!screen.showHeaderControls}
      handler={screen.openBackDialog}
    >
      <SafeArea bg={background}>
        <NavigationHeader title={t(texts.header)} onBack={screen.onBack} testID={ID.HEADER} />
        <ScrollView contentContainerStyle={{ padding: 24 }}>
          <TypographyBox variant="DisplayS" role="heading" testID={ID.TITLE}>
            {t(texts.title)}
          </TypographyBox>
          {!isSigned && (
            <TypographyBox mt={16} testID={ID.SUB_TITLE}>
              {t(texts.subTitle)}
            </TypographyBox>
          )}
          <TypographyBox mt={32} testID={ID.DOCUMENT}>
            {`• ${t(texts.imaRequirement)}`}
          </TypographyBox>
          {isSigned && (
            <Box mt={16} alignItems="flex-start">
              <AcceptedChip text={t(texts.signed)} testID={ID.SIGNED_BADGE} />
            </Box>
          )}
          {!isAvailable && <ImaWarning onContactUs={screen.openContactDialog} />}
        </ScrollView>
        <Box px={24} pt={20} pb={16}>
          <Button title={t(cta.label)} onPress={cta.onPress} testID={ID.CTA_BUTTON} />
        </Box>
      </SafeArea>
    </PreventNavigationBackAction>
  );
}
