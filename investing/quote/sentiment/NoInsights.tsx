import { Box, TypographyBox } from '@tolvar/common-kit';
import { Icon } from '@tolvar/design-system';

export const NoInsights = ({ text, testID }: { text: string; testID: string }) => (
  <Box alignItems="center" py={16} testID={testID}>
    <Icon name="comments" size={24} />
    <TypographyBox textAlign="center" mt={12}>
      {text}
    </TypographyBox>
  </Box>
);
