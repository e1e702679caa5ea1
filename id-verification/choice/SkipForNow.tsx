import { BottomSheet, type BottomSheetRef, Box, useSafeBoxInsets } from '@tolvar/common-kit';
import { Button, Typography } from '@tolvar/design-system';
import type { Ref } from 'react';
import { useAnalytics } from '../hooks/useAnalytics';
import { LOCALES, t } from '../locales/keys';

type Props = { ref?: Ref<BottomSheetRef>; onSubmit: () => void; onBack: () => void };

const texts = LOCALES.skipForNow;
const TEST_ID = 'skip-for-now-component';

/** Asks whether the client really wants to leave the verification for later. */
export function SkipForNow({ ref, onSubmit, onBack }: Props) {
  const { bottom } = useSafeBoxInsets();
  const { logPress } = useAnalytics();
  return (
    <BottomSheet
      ref={ref}
      testID={TEST_ID}
      headerRight={<Box />}
      headerTitle={
        <Typography variant="Subtitle" role="heading" testID={`${TEST_ID}-title`}>
          {t(texts.title)}
        </Typography>
      }
    >
      <Box px={24} pt={12} pb={bottom + 16} gap={12}>
        <Typography testID={`${TEST_ID}-description`}>{t(texts.description)}</Typography>
        <Button
          title={t(texts.label)}
          onPress={() => {
            logPress('oaa_save_and_finish_later');
            onSubmit();
          }}
          testID={`${TEST_ID}-button`}
        />
        <Button
          variant="Secondary"
          title={t(texts.back)}
          onPress={() => {
            logPress('oaa_continue_editing');
            onBack();
          }}
          testID={`${TEST_ID}-back-button`}
        />
      </Box>
    </BottomSheet>
  );
}
