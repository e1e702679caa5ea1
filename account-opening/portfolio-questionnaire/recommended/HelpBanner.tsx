import {
  callPhoneNumber,
  HighlightText,
  sendMail,
  TypographyBox,
  useAppTheme,
} from '@tolvar/common-kit';
import { MessageBox } from '@tolvar/design-system';
import { LOCALES, t } from '../../locales/keys';
import { investingOaaConfig } from '../../model';

const texts = LOCALES.portfolioQuestionnaire.recommendedPortfolio.continueSection.helpBanner;

const baseId = 'oaa-questionnaire-continue-message';
export const HELP_BANNER = {
  MESSAGE: `${baseId}-help-banner-message`,
  TEXT: `${baseId}-help-banner-text`,
} as const;

function useHelpBanner() {
  const { text } = useAppTheme().colors;
  const contacts = { email: t(texts.email), phone: t(texts.phone) };
  const look = { variant: 'Cta1', color: text } as const;
  return {
    contacts,
    helpBannerHighlightConfig: [
      {
        text: contacts.email,
        props: {
          ...look,
          style: { textDecorationLine: 'underline' as const },
          onPress: () => void sendMail(investingOaaConfig.supportEmail),
        },
      },
      {
        text: contacts.phone,
        props: {
          ...look,
          style: { textDecorationLine: 'none' as const },
          onPress: () => void callPhoneNumber(investingOaaConfig.supportPhoneNumber),
        },
      },
    ],
  };
}

/** For clients who have changed their answers again and again. */
export function HelpBanner() {
  const { contacts, helpBannerHighlightConfig } = useHelpBanner();
  return (
    <MessageBox iconName="alertOutline" title={t(texts.title)} testID={HELP_BANNER.MESSAGE}>
      <TypographyBox mb={16}>{t(texts.firstPartDescription)}</TypographyBox>
      <HighlightText testID={HELP_BANNER.TEXT} highlightConfig={helpBannerHighlightConfig}>
        {t(texts.secondPartDescription, contacts)}
      </HighlightText>
    </MessageBox>
  );
}
