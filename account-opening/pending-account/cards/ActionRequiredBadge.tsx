import { Box, TypographyBox, useAppTheme } from '@tolvar/common-kit';
import { Badge } from '@tolvar/design-system';
import { memo } from 'react';
import { LOCALES, t } from '../../locales/keys';

/** Marks the cards that wait for the client. */
export const ActionRequiredBadge = memo(function ActionRequiredBadge({
  parentTestID,
}: {
  parentTestID: string;
}) {
  const { yellow } = useAppTheme().colors;
  return (
    <Box
      flexDirection="row"
      alignItems="center"
      gap={6}
      px={8}
      py={2}
      borderRadius={16}
      bg={yellow.lvl1}
      testID={`${parentTestID}-action-required-container`}
    >
      <Badge type="Warning" variant="Dot" />
      <TypographyBox
        variant="Note"
        color={yellow.lvl6}
        testID={`${parentTestID}-action-required-label`}
      >
        {t(LOCALES.pendingAccount.requiredBadgeLabel)}
      </TypographyBox>
    </Box>
  );
});
