import { Box, TypographyBox, useBottomSheet } from '@tolvar/common-kit';
import { type ListKey, type TextKey, translateList } from '@tolvar/common-kit/translation';
import { type Ref, useImperativeHandle, useState } from 'react';
import { OaaManualGaTrackingScreenName, useInvestingOaaAnalytic } from '../../../analytics';
import { LOCALES, t } from '../../../locales/keys';
import {
  Bullets,
  LEARN_MORE_DRAWER_ID,
  LearnMoreSheet,
  useLogLearnMore,
} from '../../legal-questions/LearnMoreSheet';
import { LegalField } from './fields';

const texts = LOCALES.accountDetails.employmentLegalQuestions.learnMore;

type Section = {
  title: TextKey;
  description: TextKey;
  list?: ListKey;
  note?: TextKey;
  footer?: TextKey;
};

const getSections = (variant: LegalField): Section[] => {
  if (variant === LegalField.EmploymentPep) {
    const pep = texts.employmentPep;
    return [
      pep.whoIsForeignPEP,
      pep.whoIsDomesticPEP,
      pep.whoIsHIO,
      pep.whoIsFamilyMemberPEPorHIO,
      pep.whoIsAssociatePEPorHIO,
    ];
  }
  const { whoIsInsider, whoIsShareholder } = texts[variant];
  return [whoIsInsider, whoIsShareholder];
};

const VIEWS: Partial<Record<LegalField, string>> = {
  [LegalField.EmploymentPep]: OaaManualGaTrackingScreenName.EmployLegalLearnPep,
  [LegalField.EmploymentInsider]: OaaManualGaTrackingScreenName.EmployLegalLearnInsiders,
};

export type LearnMoreDrawerHandle = {
  open: (variant: LegalField) => void;
  close: () => Promise<void>;
};

/** Explains who is politically exposed, or an insider. */
export function LearnMoreDrawer({ ref }: { ref?: Ref<LearnMoreDrawerHandle> }) {
  const { onClose } = useBottomSheet();
  const { onLogOaaScreenView } = useInvestingOaaAnalytic();
  const logLearnMore = useLogLearnMore();
  const [variant, setVariant] = useState<LegalField>();
  useImperativeHandle(ref, () => ({
    open(next) {
      logLearnMore();
      setVariant(next);
      const view = VIEWS[next];
      if (view) onLogOaaScreenView(view);
    },
    close: onClose,
  }));
  if (!variant) return null;

  const ids = LEARN_MORE_DRAWER_ID;
  return (
    <LearnMoreSheet title={t(texts[variant].title)} onClosed={() => setVariant(undefined)}>
      {getSections(variant).map(({ title, description, list, note, footer }, index) => (
        <Box key={title} mb={24}>
          <TypographyBox variant="Cta1" role="heading" mb={4} testID={`${ids.TITLE}-${index}`}>
            {t(title)}
          </TypographyBox>
          <TypographyBox testID={`${ids.DESCRIPTION}-${index}`}>{t(description)}</TypographyBox>
          {!!list && <Bullets texts={translateList(list)} testID={`${ids.LIST}-${index}`} />}
          {!!note && (
            <TypographyBox variant="Note" mt={8} testID={`${ids.NOTE}-${index}`}>
              {t(note)}
            </TypographyBox>
          )}
          {!!footer && (
            <TypographyBox mt={8} testID={`${ids.FOOTER}-${index}`}>
              {t(footer)}
            </TypographyBox>
          )}
        </Box>
      ))}
    </LearnMoreSheet>
  );
}
