import { Box, formatMoney, TypographyBox, useModalScreen, useMount } from '@tolvar/common-kit';
import { CURRENCY_MODE, getCombinedCurrencyValue } from '@tolvar/common-kit/money';
import { useEffect } from 'react';
import { AccountSelector } from '../accounts/selector/AccountSelector';
import { selectAccountOptionsSorted, selectSelectedAccount } from '../accounts/store/selectors';
import { fetchAccounts, setSelectedAccount } from '../accounts/store/slice';
import { useBalanceData } from '../balances/data/useBalance';
import { BannerContainer } from '../banners/BannerContainer';
import { DrawerButton } from '../components/kit/DrawerButton';
import { MenuListItem } from '../components/rows/rows';
import { LOCALES } from '../locales/keys';
import { useIATranslation } from '../locales/useIATranslation';
import { ProdRoute } from '../model/routes';
import { useAppDispatch, useAppSelector } from '../store/hooks';

/** What the chosen account is worth, and the ways on from there. */
export function HomeScreen() {
  const dispatch = useAppDispatch();
  const { t } = useIATranslation();
  const { openModal } = useModalScreen();
  const account = useAppSelector(selectSelectedAccount);
  const accountUuid = account?.isAllAccounts ? undefined : account?.key;
  const { data, getBalances } = useBalanceData({ accountUuid });
  const [first] = useAppSelector(selectAccountOptionsSorted);
  useMount(() => void dispatch(fetchAccounts({ t })));
  useEffect(() => {
    if (!account && first) dispatch(setSelectedAccount(first.key));
  }, [account, first, dispatch]);
  useEffect(getBalances, [getBalances]);

  return (
    <BannerContainer>
      <Box flex={1} testID="home-screen">
        <Box flexDirection="row" alignItems="center" px={8}>
          <DrawerButton testID="home-screen" accountProductType={account?.productType} />
          <AccountSelector parentId="home-screen" alignItems="flex-start" />
        </Box>
        <Box px={24} my={24}>
          <TypographyBox variant="BodyS">{t(LOCALES.screens.balances.totalEquity)}</TypographyBox>
          <TypographyBox variant="DisplayM" testID="home-total-equity">
            {formatMoney(getCombinedCurrencyValue(data?.totalEquity, CURRENCY_MODE.CAD_COMBINED))}
          </TypographyBox>
        </Box>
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
      </Box>
    </BannerContainer>
  );
}
