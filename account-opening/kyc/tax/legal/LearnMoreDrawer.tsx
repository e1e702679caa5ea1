import { TypographyBox, useBottomSheet } from '@tolvar/common-kit';
import { translateList } from '@tolvar/common-kit/translation';
import { type Ref, useImperativeHandle, useState } from 'react';
import { OaaManualGaTrackingScreenName, useInvestingOaaAnalytic } from '../../../analytics';
import { LOCALES, t } from '../../../locales/keys';
import {
  Bullets,
  LEARN_MORE_DRAWER_ID,
  LearnMoreSheet,
  useLogLearnMore,
} from '../../legal-questions/LearnMoreSheet';
import { TaxLegalField } from './fields';

const { learnMorePersonUS, learnMoreCountryCode } = LOCALES.accountDetails.taxLegalQuestions;

const CONTENTS: Partial<Record<TaxLegalField, typeof learnMorePersonUS>> = {
  [TaxLegalField.IsPersonUS]: learnMorePersonUS,
  [TaxLegalField.CountryCode]: learnMoreCountryCode,
};

export type LearnMoreDrawerHandle = {
  open: (field: TaxLegalField) => void;
  close: () => Promise<void>;
};

/** Explains who pays taxes in another country. */
export function LearnMoreDrawer({ ref }: { ref?: Ref<LearnMoreDrawerHandle> }) {
  const { onClose } = useBottomSheet();
  const { onLogOaaScreenView } = useInvestingOaaAnalytic();
  const logLearnMore = useLogLearnMore();
  const [content, setContent] = useState<typeof learnMorePersonUS>();
  useImperativeHandle(ref, () => ({
    open(field) {
      if (!CONTENTS[field]) return;
      logLearnMore();
      onLogOaaScreenView(OaaManualGaTrackingScreenName.TaxLegalLearnUSPerson);
      setContent(CONTENTS[field]);
    },
    close: onClose,
  }));
  if (!content) return null;
  return (
    <LearnMoreSheet title={t(content.title)} onClosed={() => setContent(undefined)}>
      <TypographyBox testID={LEARN_MORE_DRAWER_ID.DESCRIPTION}>
        {t(content.description)}
      </TypographyBox>
      <Bullets texts={translateList(content.list)} testID={LEARN_MORE_DRAWER_ID.LIST} />
    </LearnMoreSheet>
  );
}
