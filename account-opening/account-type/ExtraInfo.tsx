import { Box, TypographyBox, useAppTheme } from '@tolvar/common-kit';
import type { ReactNode } from 'react';
import { t } from '../locales/keys';
import { ApplicationType } from '../model';
import { baseLocale } from './constants';

const SORV_FHSA_ID = {
  TITLE: 'oaa-sorv-fhsa-eligibility-criteria-title',
  HOME_BUYER_TITLE: 'oaa-sorv-fhsa-eligibility-criteria-home-buyer-title',
  HOME_BUYER_DESCRIPTION: 'oaa-sorv-fhsa-eligibility-criteria-home-buyer-description',
  HOME_PURCHASE_TITLE: 'oaa-sorv-fhsa-eligibility-criteria-home-purchase-title',
  HOME_PURCHASE_DESCRIPTION: 'oaa-sorv-fhsa-eligibility-criteria-home-purchase-description',
} as const;

const SD_FHSA_ID: Record<keyof typeof SORV_FHSA_ID, string> = {
  TITLE: 'oaa-sd-fhsa-eligibility-criteria-title',
  HOME_BUYER_TITLE: 'oaa-sd-fhsa-eligibility-criteria-home-buyer-title-first',
  HOME_BUYER_DESCRIPTION: 'oaa-sd-fhsa-eligibility-criteria-home-buyer-description-first',
  HOME_PURCHASE_TITLE: 'oaa-sd-fhsa-eligibility-criteria-home-buyer-title-second',
  HOME_PURCHASE_DESCRIPTION: 'oaa-sd-fhsa-eligibility-criteria-home-buyer-description-second',
};

export const DUAL_CURRENCY_ID = { TEXT: 'oaa-sd-cash-dual-currency-text' } as const;

/** What a client has to know of some kinds of accounts. */
export function ExtraInfo({ type }: { type: ApplicationType }) {
  if (type === ApplicationType.FHSA) return <SdFhsaEligibilityCriteria />;
  if (type === ApplicationType.SORV_FHSA) return <SorvFhsaEligibilityCriteria />;
  if (type === ApplicationType.Cash) return <SdCashDualCurrency />;
  return null;
}

const SdFhsaEligibilityCriteria = () => (
  <EligibilityCriteria texts={baseLocale.SD.fhsa.extraInfo} ids={SD_FHSA_ID} />
);

const SorvFhsaEligibilityCriteria = () => (
  <EligibilityCriteria texts={baseLocale.SORV.sorv_fhsa.extraInfo} ids={SORV_FHSA_ID} />
);

type CriteriaProps = { texts: typeof baseLocale.SD.fhsa.extraInfo; ids: typeof SD_FHSA_ID };

function EligibilityCriteria({ texts, ids }: CriteriaProps) {
  const { colors } = useAppTheme();
  const criteria = [
    ['homeBuyer', ids.HOME_BUYER_TITLE, ids.HOME_BUYER_DESCRIPTION],
    ['homePurchase', ids.HOME_PURCHASE_TITLE, ids.HOME_PURCHASE_DESCRIPTION],
  ] as const;
  return (
    <Panel>
      <TypographyBox variant="Overline" color={colors.grey.lvl6} testID={ids.TITLE}>
        {t(texts.title)}
      </TypographyBox>
      {criteria.map(([key, titleId, descriptionId]) => (
        <Box key={key}>
          <TypographyBox variant="Cta1" mt={20} testID={titleId}>
            {t(texts[key].title)}
          </TypographyBox>
          <TypographyBox variant="BodyS" mt={8} testID={descriptionId}>
            {t(texts[key].description)}
          </TypographyBox>
        </Box>
      ))}
    </Panel>
  );
}

function SdCashDualCurrency() {
  return (
    <Panel>
      <TypographyBox variant="BodyS" testID={DUAL_CURRENCY_ID.TEXT}>
        {t(baseLocale.SD.cash.extraInfo)}
      </TypographyBox>
    </Panel>
  );
}

function Panel({ children }: { children: ReactNode }) {
  const { colors } = useAppTheme();
  return (
    <Box mt={16} p={16} borderRadius={8} bg={colors.grey.lvl3}>
      {children}
    </Box>
  );
}
