import { HighlightText, TypographyBox, useAppTheme } from '@tolvar/common-kit';
import { MessageBox } from '../../components/kit/MessageBox';
import { LOCALES, t } from '../../locales/keys';
import { DOCUMENT_OPTIONS_ID as ID } from './ids';

const texts = LOCALES.screens.imaDocumentsSign.imaWarning;

/** For an agreement that can't be signed now. */
export function ImaWarning({ onContactUs }: { onContactUs: () => void }) {
  const color = useAppTheme().colors.yellow.lvl6;
  return (
    <MessageBox
      type="warning"
      showIcon={false}
      verticalPaddingVariant="large"
      mt={8}
      testID={ID.CONFLICTS_WARNING_BOX}
    >
      <TypographyBox variant="Overline" color={color} testID={ID.CONFLICTS_WARNING_TITLE}>
        {t(texts.title)}
      </TypographyBox>
      <HighlightText
        color={color}
        mt={4}
        highlightConfig={{ text: t(texts.contactUs), props: { onPress: onContactUs } }}
        testID={ID.CONFLICTS_WARNING_INFO}
      >
        {t(texts.description)}
      </HighlightText>
    </MessageBox>
  );
}
