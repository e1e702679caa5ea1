import { Box, useAppTheme } from '@tolvar/common-kit';
import type { ReactNode } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { MaintenanceBanner } from './MaintenanceBanner';

/** The ground of a screen of the home stack, clear of the phone's bars but the lower one. */
export function BannerContainer({ bg, children }: { bg?: string; children: ReactNode }) {
  const { background } = useAppTheme().colors;
  const { top, left, right } = useSafeAreaInsets();
  return (
    <Box flex={1} bg={bg ?? background} pt={top} pl={left} pr={right}>
      <MaintenanceBanner />
      {children}
    </Box>
  );
}
