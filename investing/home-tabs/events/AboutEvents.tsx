import { useAnalyticsV2 } from '@tolvar/app';
import { type BottomSheetRef, Box, TypographyBox } from '@tolvar/common-kit';
import type { Ref } from 'react';
import { DetailsSheet } from '../../disclosure/DetailsSheet';
import { LOCALES, t } from '../../locales/keys';
import { DAYS_FROM_TODAY_EVENTS } from '../../market-events/events';

const ABOUT_EVENTS_TEST_ID = {
  DRAWER: 'about-events-disclosure-bottom-sheet',
  DESCRIPTION: 'about-events-disclosure-description',
  BUTTON: 'about-events-disclosure-button',
} as const;

const texts = LOCALES.screens.events;

function useAboutEvents() {
  const { onLogEvent } = useAnalyticsV2();
  return {
    description: t(texts.aboutDescription, { days: DAYS_FROM_TODAY_EVENTS + 1 }),
    onOk: () =>
      onLogEvent('tolvarmobile_interaction', {
        action: 'click',
        category: 'home',
        field_name: 'events_abt_upcoming_events_ok',
      }),
  };
}

/** Explains which events are listed. */
export function AboutEvents({ ref }: { ref: Ref<BottomSheetRef> }) {
  const { description, onOk } = useAboutEvents();
  return (
    <DetailsSheet
      ref={ref}
      title={t(texts.about)}
      headerRight={<Box />}
      onOk={onOk}
      testIDs={ABOUT_EVENTS_TEST_ID}
    >
      <TypographyBox mb={48} testID={ABOUT_EVENTS_TEST_ID.DESCRIPTION}>
        {description}
      </TypographyBox>
    </DetailsSheet>
  );
}
