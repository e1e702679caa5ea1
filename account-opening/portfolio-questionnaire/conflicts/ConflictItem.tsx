import { Box, TypographyBox } from '@tolvar/common-kit';
import type { ActiveConflict } from '../state/conflicts';
import { getConflictTexts } from './getConflictTexts';
import { CONFLICT_DIALOG_ID } from './ids';

export function ConflictItem({ ruleToken, conflictedChoice }: ActiveConflict) {
  const { title, message } = getConflictTexts(ruleToken, conflictedChoice);
  return (
    <Box mb={24}>
      <TypographyBox variant="Cta2" testID={CONFLICT_DIALOG_ID.TITLE}>
        {title}
      </TypographyBox>
      <TypographyBox mt={8} testID={CONFLICT_DIALOG_ID.SHORT_TEXT}>
        {message}
      </TypographyBox>
    </Box>
  );
}
