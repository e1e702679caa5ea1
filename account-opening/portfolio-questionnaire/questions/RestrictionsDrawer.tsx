import {
  BottomSheet,
  type BottomSheetRef,
  Box,
  TypographyBox,
  useSafeBoxInsets,
} from '@tolvar/common-kit';
import { Button } from '@tolvar/design-system';
import type { Ref } from 'react';
import { LOCALES, t } from '../../locales/keys';

const texts = LOCALES.portfolioQuestionnaire.portfolioTypeQuestionnaire.restrictionsLearnMoreModal;

const baseId = 'oaa-portfolio-type-questionnaire-screen-learn-more-drawer';
const RESTRICTIONS_DRAWER_ID = {
  LEARN_MORE_DRAWER: baseId,
  LEARN_MORE_DRAWER_CTA: `${baseId}-cta`,
  LEARN_MORE_DRAWER_DESCRIPTION: `${baseId}-description`,
} as const;

type Props = { ref?: Ref<BottomSheetRef>; onClose: () => void };

export function RestrictionsDrawer({ ref, onClose }: Props) {
  const { bottom } = useSafeBoxInsets(24);
  return (
    <BottomSheet
      ref={ref}
      headerTitle={t(texts.header)}
      headerTitlePosition="left"
      headerTitleVariant="Subtitle"
      headerRight={<Box />}
      testID={RESTRICTIONS_DRAWER_ID.LEARN_MORE_DRAWER}
    >
      <Box px={24} pb={bottom}>
        <TypographyBox mb={24} testID={RESTRICTIONS_DRAWER_ID.LEARN_MORE_DRAWER_DESCRIPTION}>
          {t(texts.description)}
        </TypographyBox>
        <Button
          title={t(LOCALES.common.ok)}
          onPress={onClose}
          testID={RESTRICTIONS_DRAWER_ID.LEARN_MORE_DRAWER_CTA}
        />
      </Box>
    </BottomSheet>
  );
}
