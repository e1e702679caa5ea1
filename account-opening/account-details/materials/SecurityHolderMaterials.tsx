import { Box, TypographyBox } from '@tolvar/common-kit';
import { LOCALES, t } from '../../locales/keys';
import { BulletItem } from '../parts/BulletItem';

const texts = LOCALES.accountDetails.securityHolderMaterials.moreInfo;

const panel = 'oaa-account-security-holder-materials';

export const SECURITY_HOLDER_MATERIALS_ID = {
  WHAT_IS_SECURITY_TITLE: `${panel}-what-is-security-title`,
  WHAT_IS_SECURITY_DESCRIPTION: `${panel}-what-is-security-description`,
  SUB_TITLE: `${panel}-title`,
  DOT: `${panel}-dot`,
  PROXY_RELATED: `${panel}-proxy-related`,
  ANNUAL_REPORTS: `${panel}-annual-reports`,
  SENT_TO_SECURITY_HOLDERS: `${panel}-sent-to-security-holders`,
  PROXY_RELATED_DESCRIPTION: `${panel}-proxy-related-description`,
  ANNUAL_REPORTS_DESCRIPTION: `${panel}-annual-reports-description`,
  SENT_TO_SECURITY_HOLDERS_DESCRIPTION: `${panel}-sent-to-security-holders-description`,
} as const;

const ID = SECURITY_HOLDER_MATERIALS_ID;

const kinds = [
  {
    id: ID.PROXY_RELATED,
    item: texts.listItems[1],
    title: texts.proxyRelatedMaterialsTitle,
    description: texts.proxyRelatedMaterialsDescription,
    descriptionId: ID.PROXY_RELATED_DESCRIPTION,
  },
  {
    id: ID.ANNUAL_REPORTS,
    item: texts.listItems[2],
    title: texts.proxyTitle,
    description: texts.proxyDescription,
    descriptionId: ID.ANNUAL_REPORTS_DESCRIPTION,
  },
  {
    id: ID.SENT_TO_SECURITY_HOLDERS,
    item: texts.listItems[3],
    title: texts.howIReceiveMaterialsTitle,
    description: texts.howIReceiveMaterialsDescription,
    descriptionId: ID.SENT_TO_SECURITY_HOLDERS_DESCRIPTION,
  },
];

/** Explains what companies send to the people who own their securities. */
export function SecurityHolderMaterials() {
  return (
    <Box gap={8}>
      <TypographyBox variant="Cta1" role="heading" testID={ID.WHAT_IS_SECURITY_TITLE}>
        {t(texts.whatIsSecurity.title)}
      </TypographyBox>
      <TypographyBox testID={ID.WHAT_IS_SECURITY_DESCRIPTION}>
        {t(texts.whatIsSecurity.description)}
      </TypographyBox>
      <TypographyBox variant="Cta1" role="heading" mt={16} testID={ID.SUB_TITLE}>
        {t(texts.subTitle)}
      </TypographyBox>
      {kinds.map(({ id, item }) => (
        <BulletItem key={id} text={t(item)} dotTestID={ID.DOT} testID={id} />
      ))}
      {kinds.map(({ id, title, description, descriptionId }) => (
        <Box key={id} mt={16} gap={8}>
          <TypographyBox variant="Cta1" role="heading" testID={id}>
            {t(title)}
          </TypographyBox>
          <TypographyBox testID={descriptionId}>{t(description)}</TypographyBox>
        </Box>
      ))}
    </Box>
  );
}
