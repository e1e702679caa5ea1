import { Box, ModalScrollScreen, TypographyBox, useModalScreen } from '@tolvar/common-kit';
import { Accordion, Link } from '@tolvar/design-system';
import { useLogScreenNameAnalytics, useOutboundLink } from '../../analytics';
import { LOCALES, t } from '../../locales/keys';
import { investingOaaConfig } from '../../model';

const texts = LOCALES.portfolioQuestionnaire.portfolioTypeQuestionnaire.learnMoreModal;

const baseId = 'oaa-learn-about-portfolio-types';
export const LEARN_ABOUT_PORTFOLIO_TYPES_ID = {
  MODAL: `${baseId}-modal`,
  ITEM_DESCRIPTION: `${baseId}-item-description`,
  ITEM_LINK: `${baseId}-item-link`,
} as const;

const TYPES = [
  { ...texts.standart, link: investingOaaConfig.learnAboutSORVFees },
  { ...texts.SRI, link: investingOaaConfig.learnAboutSRI },
];

export function useLearnAboutPortfolioTypes() {
  const { closeModal } = useModalScreen();
  const { openInAppBrowser } = useOutboundLink();
  useLogScreenNameAnalytics();
  return {
    closeModal,
    info: TYPES.map(({ title, description, learnAbout, link }) => ({
      title: t(title),
      description: t(description),
      linkName: t(learnAbout),
      link,
    })),
    onOpenLink: (link: string, linkName: string) => () => openInAppBrowser(link, linkName),
  };
}

export function LearnAboutPortfolioTypes() {
  const { info, onOpenLink, closeModal } = useLearnAboutPortfolioTypes();
  const ids = LEARN_ABOUT_PORTFOLIO_TYPES_ID;
  return (
    <ModalScrollScreen contentTitle={t(texts.header)} onClose={closeModal} testID={ids.MODAL}>
      {info.map(({ title, description, linkName, link }, index) => (
        <Accordion key={link} isInitiallyOpen showDivider={false} title={title}>
          <TypographyBox testID={`${ids.ITEM_DESCRIPTION}-${index}`}>{description}</TypographyBox>
          <Box mt={16} alignItems="flex-start">
            <Link onPress={onOpenLink(link, linkName)} testID={`${ids.ITEM_LINK}-${index}`}>
              {linkName}
            </Link>
          </Box>
        </Accordion>
      ))}
    </ModalScrollScreen>
  );
}
