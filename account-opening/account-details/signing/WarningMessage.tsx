import { Box, HighlightText, useAppTheme } from '@tolvar/common-kit';
import { MessageBox } from '@tolvar/design-system';
import { LOCALES, t } from '../../locales/keys';

const baseLocale = LOCALES.accountDetails.eSignDocuments.warning;

const WARNING_ID = {
  CONTAINER: 'e-sign-document-warning-container',
  TITLE: 'e-sign-document-warning-title',
  DESCRIPTION: 'e-sign-document-warning-description',
} as const;

/** For an agreement that the client can't sign yet. */
export function WarningMessage() {
  const color = useAppTheme().colors.yellow.lvl6;
  const props = { color, fontWeight: 'bold' } as const;
  return (
    <Box mt={16} testID={WARNING_ID.CONTAINER}>
      <MessageBox
        type="warning"
        iconName="alertOutline"
        verticalPaddingVariant="large"
        title={t(baseLocale.title)}
        testingIDs={{ title: WARNING_ID.TITLE }}
      >
        <HighlightText
          variant="BodyS"
          color={color}
          highlightConfig={[baseLocale.phone, baseLocale.mail].map((text) => ({
            text: t(text),
            props,
          }))}
          testID={WARNING_ID.DESCRIPTION}
        >
          {t(baseLocale.description)}
        </HighlightText>
      </MessageBox>
    </Box>
  );
}
