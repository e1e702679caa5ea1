import {
  Box,
  formatMoney,
  IconButton,
  TouchableBox,
  TypographyBox,
  useMount,
} from '@tolvar/common-kit';
import { isAccountWithBalance } from '@tolvar/common-kit/accounts';
import { CURRENCY_MODE, getCombinedCurrencyValue } from '@tolvar/common-kit/money';
import { Icon, Skeleton, SkeletonGroup } from '@tolvar/design-system';
import { useEffect } from 'react';
import { WithoutAccounts } from '../accounts/open/WithoutAccounts';
import { AccountSelector } from '../accounts/selector/AccountSelector';
import { selectSelectedAccount } from '../accounts/store/selectors';
import {
  fetchAccounts,
  fetchCustomerProfileKycStatus,
  setSelectedAccount,
} from '../accounts/store/slice';
import { selectAccountOptionsSorted } from '../balances/data/selectors';
import { useBalanceData } from '../balances/data/useBalance';
import { BannerContainer } from '../banners/BannerContainer';
import { DrawerButton } from '../components/kit/DrawerButton';
import { LoadFailure } from '../components/kit/LoadFailure';
import { MenuListItem } from '../components/rows/rows';
import { LOCALES } from '../locales/keys';
import { useIATranslation } from '../locales/useIATranslation';
import { discreetMask } from '../model/discreetMask';
import { useModalScreen } from '../model/navigation';
import { ModalRoute, ProdRoute } from '../model/routes';
import { setDiscreetModeMaskEnabled } from '../preferences/changes';
import { selectDiscreetModeFeature, selectDiscreetModeMaskEnabled } from '../preferences/selectors';
import { useAppDispatch, useAppSelector } from '../store/hooks';

/** What the chosen account is worth, and the ways on from there. */
export function HomeScreen() {
  const dispatch = useAppDispatch();
  const { t } = useIATranslation();
  const { openModal } = useModalScreen();
  const account = useAppSelector(selectSelectedAccount);
  const accountUuid = account?.isAllAccounts ? undefined : account?.key;
  const { data, error, getBalances } = useBalanceData({ accountUuid });
  const [first] = useAppSelector(selectAccountOptionsSorted);
  useMount(() => {
    dispatch(fetchAccounts({ t }));
    dispatch(fetchCustomerProfileKycStatus());
  });
  useEffect(() => {
    if (!account && first) dispatch(setSelectedAccount(first.key));
  }, [account, first, dispatch]);
  useEffect(getBalances, [getBalances]);

  return (
    <BannerContainer allowMdaBlockingDialog>
      <Box flex={1} testID="home-screen">
        <Box flexDirection="row" alignItems="center" px={8} py={4}>
          <DrawerButton testID="home-screen" accountProductType={account?.productType} />
          <Box flex={1}>
            <AccountSelector parentId="home-screen" alignItems="flex-start" />
          </Box>
          <IconButton
            iconName="search"
            onPress={() => openModal(ModalRoute.SymbolSearch)}
            testID="home-screen-search"
          />
        </Box>
        {account ? (
          <>
            {error ? (
              <LoadFailure parentId="home-total" onTryAgain={getBalances} />
            ) : (
              <TotalEquity
                value={getCombinedCurrencyValue(data?.totalEquity, CURRENCY_MODE.CAD_COMBINED)}
                isLoading={!data && (account.isAllAccounts || isAccountWithBalance(account))}
              />
            )}
            <MenuListItem
              parentId="home-balances"
              name={t(LOCALES.screens.balances.title)}
              onPress={() => openModal(ProdRoute.BalancesDetails)}
              showDivider
            />
            <MenuListItem
              parentId="home-history"
              name={t(LOCALES.screens.history.title)}
              onPress={() => openModal(ProdRoute.History)}
              showDivider
            />
          </>
        ) : (
          <WithoutAccounts />
        )}
      </Box>
    </BannerContainer>
  );
}

type TotalEquityProps = { value: Parameters<typeof formatMoney>[0]; isLoading: boolean };

/** A press hides or shows the amount while the client uses the discreet mode. */
function TotalEquity({ value, isLoading }: TotalEquityProps) {
  const { t } = useIATranslation();
  const dispatch = useAppDispatch();
  const hasDiscreetMode = useAppSelector(selectDiscreetModeFeature);
  const isDiscreet = useAppSelector(selectDiscreetModeMaskEnabled) && hasDiscreetMode;
  if (isLoading) {
    return (
      <Box px={24} my={24} testID="home-total-loading">
        <SkeletonGroup>
          <Skeleton width={96} height={20} radius={4} style={{ marginBottom: 8 }} />
          <Skeleton width={192} height={32} radius={4} />
        </SkeletonGroup>
      </Box>
    );
  }
  return (
    <TouchableBox
      px={24}
      my={24}
      disabled={!hasDiscreetMode}
      // What the service doesn't take stays as it was.
      onPress={() => void dispatch(setDiscreetModeMaskEnabled()).catch(() => undefined)}
      testID="home-total"
    >
      <TypographyBox variant="BodyS">{t(LOCALES.screens.balances.totalEquity)}</TypographyBox>
      <Box flexDirection="row" alignItems="center">
        <TypographyBox variant="DisplayM" mr={12} testID="home-total-equity">
          {isDiscreet ? discreetMask : formatMoney(value)}
        </TypographyBox>
        {hasDiscreetMode && (
          <Icon name={isDiscreet ? 'visibilityOffOutlined' : 'visibilityOnOutline'} size={20} />
        )}
      </Box>
    </TouchableBox>
  );
}
