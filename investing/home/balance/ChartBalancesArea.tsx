import { Box, formatMoney, TouchableBox, TypographyBox, useMount } from '@tolvar/common-kit';
import { type AccountOption, isAccountWithBalance } from '@tolvar/common-kit/accounts';
import { CURRENCY_MODE, getCombinedCurrencyValue } from '@tolvar/common-kit/money';
import { Icon, Skeleton, SkeletonGroup } from '@tolvar/design-system';
import { useSharedProps } from '../../account-page/sharedProps';
import { useBalanceData } from '../../balances/data/useBalance';
import { LoadFailure } from '../../components/kit/LoadFailure';
import { MenuListItem } from '../../components/rows/rows';
import { LOCALES } from '../../locales/keys';
import { useIATranslation } from '../../locales/useIATranslation';
import { discreetMask } from '../../model/discreetMask';
import { useModalScreen } from '../../model/navigation';
import { ProdRoute } from '../../model/routes';
import { setDiscreetModeMaskEnabled } from '../../preferences/changes';
import { useAppDispatch } from '../../store/hooks';

type ChartBalancesAreaProps = {
  account: AccountOption;
  parentId: string;
  isAccountSelected: boolean;
};

/** What the account is worth, and the ways on from there. */
export function ChartBalancesArea({ account }: ChartBalancesAreaProps) {
  const { t } = useIATranslation();
  const { openModal } = useModalScreen();
  const accountUuid = account.isAllAccounts ? undefined : account.key;
  const { data, error, getBalances } = useBalanceData({ accountUuid });
  useMount(getBalances);
  return (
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
  );
}

type TotalEquityProps = { value: Parameters<typeof formatMoney>[0]; isLoading: boolean };

/** A press hides or shows the amount while the client uses the discreet mode. */
function TotalEquity({ value, isLoading }: TotalEquityProps) {
  const { t } = useIATranslation();
  const dispatch = useAppDispatch();
  const { discreetModeFeature, isDiscreet } = useSharedProps();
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
      disabled={!discreetModeFeature}
      // What the service doesn't take stays as it was.
      onPress={() => void dispatch(setDiscreetModeMaskEnabled()).catch(() => undefined)}
      testID="home-total"
    >
      <TypographyBox variant="BodyS">{t(LOCALES.screens.balances.totalEquity)}</TypographyBox>
      <Box flexDirection="row" alignItems="center">
        <TypographyBox variant="DisplayM" mr={12} testID="home-total-equity">
          {isDiscreet ? discreetMask : formatMoney(value)}
        </TypographyBox>
        {discreetModeFeature && (
          <Icon name={isDiscreet ? 'visibilityOffOutlined' : 'visibilityOnOutline'} size={20} />
        )}
      </Box>
    </TouchableBox>
  );
}
