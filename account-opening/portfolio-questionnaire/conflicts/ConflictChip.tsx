import { Box, TypographyBox, useAppTheme } from '@tolvar/common-kit';
import { Icon } from '@tolvar/design-system';
import { LOCALES, t } from '../../locales/keys';

export const CONFLICT_CHIP_ID = { TITLE: 'oaa-questionnaire-conflict-chip-title' } as const;

/** Marks a chosen answer that another one contradicts. */
export function ConflictChip() {
  const { yellow } = useAppTheme().colors;
  return (
    <Box
      flexDirection="row"
      alignItems="center"
      alignSelf="flex-start"
      mt={8}
      px={8}
      py={4}
      borderRadius={16}
      bg={yellow.lvl1}
    >
      <Icon name="errorOutline" size={16} fill={yellow.lvl5} />
      <TypographyBox variant="BodyS" color={yellow.lvl5} ml={4} testID={CONFLICT_CHIP_ID.TITLE}>
        {t(LOCALES.portfolioQuestionnaire.conflictDialog.chipTitle)}
      </TypographyBox>
    </Box>
  );
}
