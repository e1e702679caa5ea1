import { ModalScrollScreen, TypographyBox, useModalScreen } from '@tolvar/common-kit';
import { Accordion } from '@tolvar/design-system';
import { LOCALES, t } from '../../locales/keys';
import { MarkdownView } from '../../markdown/MarkdownView';
import { INVESTING_LINKS } from '../../model/links';

const baseId = 'referral-code-terms-and-conditions';

export const REFERRAL_CODE_TERMS_MODAL_ID = {
  MODAL_CONTAINER: `${baseId}-modal-container`,
  HEADER: `${baseId}-header`,
  DESCRIPTION: `${baseId}-description`,
  ACCORDION_HEADER: `${baseId}-description-header`,
  ACCORDION_CONTENT: `${baseId}-description-content`,
  FOOTER: `${baseId}-footer`,
} as const;

const referralCodeModalLocale = LOCALES.modals.referralCode;
const sections = (['definitions', 'howTo', 'eligibility', 'terms'] as const).map(
  (name) => referralCodeModalLocale.sections[name],
);

export function ReferralCodeTermsAndConditions() {
  const { closeModal } = useModalScreen();
  return (
    <ModalScrollScreen
      title={t(referralCodeModalLocale.title)}
      onClose={closeModal}
      testID={REFERRAL_CODE_TERMS_MODAL_ID.MODAL_CONTAINER}
    >
      <TypographyBox
        variant="DisplayS"
        role="heading"
        mb={16}
        testID={REFERRAL_CODE_TERMS_MODAL_ID.HEADER}
      >
        {t(referralCodeModalLocale.header)}
      </TypographyBox>
      <TypographyBox variant="BodyM" mb={16} testID={REFERRAL_CODE_TERMS_MODAL_ID.DESCRIPTION}>
        {t(referralCodeModalLocale.description)}
      </TypographyBox>
      {sections.map(({ title, description }, index) => (
        <Accordion
          key={title}
          title={t(title)}
          titleVariant="BodyM"
          showDivider
          fullWidthDivider
          testID={`${REFERRAL_CODE_TERMS_MODAL_ID.ACCORDION_HEADER}-accordion-${index}`}
        >
          <MarkdownView parentId={`${REFERRAL_CODE_TERMS_MODAL_ID.ACCORDION_CONTENT}-${index}`}>
            {t(description, { link: INVESTING_LINKS.termsAndConditionsReferralCode })}
          </MarkdownView>
        </Accordion>
      ))}
    </ModalScrollScreen>
  );
}
