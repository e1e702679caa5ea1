import { apiClient } from '@tolvar/app';
import { MdaContainer, selectMdaIsSigning } from '@tolvar/auth-mobile';
import {
  Box,
  type BoxProps,
  getBoxStyles,
  SafeArea,
  useAppTheme,
  useIsInFront,
} from '@tolvar/common-kit';
import { type ComponentProps, memo, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { selectAccountOptionsWithBalance } from '../accounts/store/selectors';
import { useParams } from '../model/navigation';
import { ProdRoute } from '../model/routes';
import { useAppSelector } from '../store/hooks';
import { TopMaintenanceBanner } from './TopMaintenanceBanner';

type Spacing = Pick<
  BoxProps,
  'm' | 'mx' | 'my' | 'mt' | 'mr' | 'mb' | 'ml' | 'p' | 'px' | 'py' | 'pt' | 'pr' | 'pb' | 'pl'
>;

type Props = Spacing & { flex?: number } & Pick<
    ComponentProps<typeof SafeArea>,
    'filterEdges' | 'topInset' | 'bottomInset' | 'style'
  > & {
    /** The screen's content, under the banner. */
    children?: ReactNode;
    showBanner?: boolean;
    /** Asks a client who has an account for a signature, while the market data agreement lacks it. */
    allowMdaBlockingDialog?: boolean;
    bg?: string;
  };

const NOT_BELOW = ['bottom'] as const;

const cover = [StyleSheet.absoluteFill, { zIndex: 100 }];

/**
 * The ground of an investing screen: clear of the phone's bars but the lower one, and with the
 * message at its top that the client has to know most.
 */
export const BannerContainer = memo(function BannerContainer({
  children,
  showBanner = true,
  allowMdaBlockingDialog = false,
  bg,
  flex = children ? 1 : 0,
  filterEdges = NOT_BELOW,
  topInset,
  bottomInset,
  style,
  ...spacing
}: Props) {
  const { background } = useAppTheme().colors;
  const { firstDepositAccountKey } = useParams(ProdRoute.Home);
  const hasBalance = useAppSelector(selectAccountOptionsWithBalance).length > 0;
  const isInFront = useIsInFront();
  const isSigning = useAppSelector(selectMdaIsSigning) && isInFront;
  const room = children ? { flex: 1 } : undefined;
  return (
    // The page to sign on needs the whole screen, also where this is but a banner.
    <Box style={isSigning ? cover : room}>
      <MdaContainer
        variant="modal"
        apiClient={apiClient}
        isMDAHidden={!allowMdaBlockingDialog || !hasBalance || !!firstDepositAccountKey}
      >
        <SafeArea
          filterEdges={filterEdges}
          topInset={topInset}
          bottomInset={bottomInset}
          bg={bg ?? background}
          style={[{ flex }, getBoxStyles(spacing).box, style]}
        >
          {showBanner && <TopMaintenanceBanner />}
          {children}
        </SafeArea>
      </MdaContainer>
    </Box>
  );
});
