import { useAnalyticsV2 } from '@tolvar/app';
import {
  BottomSheet,
  type BottomSheetRef,
  Box,
  TypographyBox,
  useBottomSheet,
  useSafeBoxInsets,
} from '@tolvar/common-kit';
import { Button } from '@tolvar/design-system';
import type { Ref } from 'react';
import { LOCALES } from '../../locales/keys';
import { useIATranslation } from '../../locales/useIATranslation';
import { DAYS_FROM_TODAY_EVENTS } from '../../market-events/events';

const ABOUT_EVENTS_TEST_ID = {
  BOTTOM_SHEET: 'about-events-disclosure-bottom-sheet',
  DESCRIPTION: 'about-events-disclosure-description',
  BUTTON: 'about-events-disclosure-button',
} as const;

const texts = LOCALES.screens.events;

function useAboutEvents() {
  const { t } = useIATranslation();
  const { bottom: bottomInset } = useSafeBoxInsets(16);
  const { onClose } = useBottomSheet();
  const { onLogEvent } = useAnalyticsV2();
  return {
    t,
    bottomInset,
    description: t(texts.aboutDescription, { days: DAYS_FROM_TODAY_EVENTS + 1 }),
    handleClose() {
      onLogEvent('tolvarmobile_interaction', {
        action: 'click',
        category: 'home',
        field_name: 'events_abt_upcoming_events_ok',
      });
      void onClose();
    },
  };
}

/** Explains which events are listed. */
export function AboutEvents({ ref }: { ref: Ref<BottomSheetRef> }) {
  const { t, bottomInset, description, handleClose } = useAboutEvents();
  return (
    <BottomSheet
      ref={ref}
      testID={ABOUT_EVENTS_TEST_ID.BOTTOM_SHEET}
      headerTitle={t(texts.about)}
      headerTitleVariant="Subtitle"
      headerTitlePosition="left"
      headerRight={<Box />}
    >
      <Box px={24} pb={bottomInset}>
        <TypographyBox mb={48} testID={ABOUT_EVENTS_TEST_ID.DESCRIPTION}>
          {description}
        </TypographyBox>
        <Button
          title={t(LOCALES.common.ok)}
          onPress={handleClose}
          testID={ABOUT_EVENTS_TEST_ID.BUTTON}
        />
      </Box>
    </BottomSheet>
  );
}
