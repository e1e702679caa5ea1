import { Box, TypographyBox } from '@tolvar/common-kit';
import { Button } from '@tolvar/design-system';
import { LOCALES, t } from '../locales/keys';

type LoadFailureProps = {
  parentId: string;
  /** Missing where another try would end the same. */
  onTryAgain?: () => void;
  /** What is missing; a general text unless given. */
  text?: string;
};

/** In place of what didn't load. */
export function LoadFailure({ parentId, onTryAgain, text }: LoadFailureProps) {
  return (
    <Box alignItems="center" role="alert">
      <TypographyBox variant="BodyM" textAlign="center" testID={`${parentId}-error`}>
        {text ?? t(LOCALES.common.loadFailed)}
      </TypographyBox>
      {onTryAgain && (
        <Button
          title={t(LOCALES.common.tryAgain)}
          variant="TextPrimary"
          widthSize="padding"
          onPress={onTryAgain}
          testID={`${parentId}-try-again`}
        />
      )}
    </Box>
  );
}
