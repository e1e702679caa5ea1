import { Box, ScrollView } from '@tolvar/common-kit';
import type { ReactNode } from 'react';

type Props = {
  /** The host's header. */
  header: ReactNode;
  /** At least as high as the screen. */
  children: ReactNode;
  allowAnalytic?: boolean;
};

export const ScrollingScreen = ({ header, ...props }: Props) => (
  <Box flex={1}>
    {header}
    <ScrollView contentContainerStyle={{ flexGrow: 1 }} {...props} />
  </Box>
);
