import { Box, TypographyBox } from '@tolvar/common-kit';

type BulletItemProps = { text: string; testID: string; dotTestID?: string };

export const BulletItem = ({ text, testID, dotTestID = `${testID}-dot` }: BulletItemProps) => (
  <Box flexDirection="row" gap={8}>
    <TypographyBox aria-hidden testID={dotTestID}>
      •
    </TypographyBox>
    <TypographyBox flex={1} testID={testID}>
      {text}
    </TypographyBox>
  </Box>
);
