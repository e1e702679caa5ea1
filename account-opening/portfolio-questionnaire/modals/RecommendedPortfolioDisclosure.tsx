import { ModalFooter, ModalScrollScreen, TypographyBox, useModalScreen } from '@tolvar/common-kit';
import { Button } from '@tolvar/design-system';
import { useLogScreenNameAnalytics } from '../../analytics';
import { LOCALES, t } from '../../locales/keys';

const texts = LOCALES.portfolioQuestionnaire.recommendedPortfolioDisclosure;

const baseId = 'oaa-recommended-portfolio-disclosure';
export const DISCLOSURE_ID = {
  MODAL: `${baseId}-modal`,
  MODAL_DESCRIPTION: `${baseId}-modal-description`,
  OK_BUTTON: `${baseId}-ok-button`,
} as const;

export function useRecommendedPortfolioDisclosure() {
  const { closeModal } = useModalScreen();
  useLogScreenNameAnalytics();
  return { closeModal };
}

export function RecommendedPortfolioDisclosure() {
  const { closeModal } = useRecommendedPortfolioDisclosure();
  return (
    <ModalScrollScreen
      contentTitle={t(texts.title)}
      onClose={closeModal}
      FooterComponent={
        <ModalFooter>
          <Button
            title={t(LOCALES.common.ok)}
            onPress={closeModal}
            testID={DISCLOSURE_ID.OK_BUTTON}
          />
        </ModalFooter>
      }
      testID={DISCLOSURE_ID.MODAL}
    >
      <TypographyBox testID={DISCLOSURE_ID.MODAL_DESCRIPTION}>{t(texts.description)}</TypographyBox>
    </ModalScrollScreen>
  );
}
