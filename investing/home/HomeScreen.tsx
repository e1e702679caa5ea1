import { useDrawerNavigation } from '@tolvar/app';
import { Box, formatMoney, TouchableBox, TypographyBox, useAppTheme } from '@tolvar/common-kit';
import { CURRENCY_MODE, getCombinedCurrencyValue } from '@tolvar/common-kit/money';
import { Icon } from '@tolvar/design-system';
import { useEffect } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { fetchAccounts } from '../accounts/store/slice';
import { useBalanceData } from '../balances/data/useBalance';
import { useIATranslation } from '../locales/useIATranslation';
import { useAppDispatch } from '../store/hooks';

export function HomeScreen() {
  const dispatch = useAppDispatch();
  const { t } = useIATranslation();
  const { colors } = useAppTheme();
  const { openDrawer } = useDrawerNavigation();
  const { top } = useSafeAreaInsets();
  const { data, getBalances } = useBalanceData({});

  useEffect(() => {
    dispatch(fetchAccounts({ t }));
    getBalances();
  }, [dispatch, t, getBalances]);

  return (
    <Box flex={1} bg={colors.background} pt={top} px={24} testID="home-screen">
      <TouchableBox onPress={openDrawer} testID="drawer-menu" accessibilityLabel="drawer-menu">
        <Icon name="menu" size={24} />
      </TouchableBox>
      <TypographyBox variant="BodyS" mt={24}>
        {t((locales) => locales.screens.balances.totalEquity)}
      </TypographyBox>
      <TypographyBox variant="DisplayM" testID="home-total-equity">
        {formatMoney(getCombinedCurrencyValue(data?.totalEquity, CURRENCY_MODE.CAD_COMBINED))}
      </TypographyBox>
    </Box>
  );
}
