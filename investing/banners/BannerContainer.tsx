import { apiClient } from '@tolvar/app';
import { MdaContainer } from '@tolvar/auth-mobile';
import { Box, useAppTheme } from '@tolvar/common-kit';
import { ErrorBoundary } from '@tolvar/common-kit/screens';
import type { ReactNode } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { selectAccountOptionsWithBalance } from '../accounts/store/selectors';
import { useAppSelector } from '../store/hooks';
import { MaintenanceBanner } from './MaintenanceBanner';

type Props = {
  bg?: string;
  /** Asks a client who has an account for his signature, while the market data agreement lacks it. */
  allowMdaBlockingDialog?: boolean;
  children: ReactNode;
};

/** The ground of a screen of the home stack, clear of the phone's bars but the lower one. */
export function BannerContainer({ bg, allowMdaBlockingDialog = false, children }: Props) {
  const { background } = useAppTheme().colors;
  const { top, left, right } = useSafeAreaInsets();
  const hasBalance = useAppSelector(selectAccountOptionsWithBalance).length > 0;
  const ground = (
    <Box flex={1} bg={bg ?? background} pt={top} pl={left} pr={right}>
      <ErrorBoundary name="MaintenanceBanner" isQuiet>
        <MaintenanceBanner />
      </ErrorBoundary>
      {children}
    </Box>
  );
  if (!allowMdaBlockingDialog) return ground;
  return (
    <MdaContainer variant="modal" apiClient={apiClient} isMDAHidden={!hasBalance}>
      {ground}
    </MdaContainer>
  );
}
