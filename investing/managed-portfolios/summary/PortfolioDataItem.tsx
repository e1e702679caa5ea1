import { Box, getTestId, TouchableBox } from '@tolvar/common-kit';
import { AccountLabelsSize } from '@tolvar/common-kit/account-names';
import { AccountFormatTypes, type AccountOption } from '@tolvar/common-kit/accounts';
import { FormattedAccountName } from '../../accounts/names/FormattedAccountName';
import { BalanceValue } from '../../balances/screens/BalanceValue';
import { Bubble } from '../../components/bubbles/Bubble';
import { bubblePadding } from '../../components/bubbles/spacing';
import { MarketChangeText } from '../../components/market-change/MarketChangeText';
import { LOCALES, t } from '../../locales/keys';
import { PortfolioMessage } from '../notices/PortfolioMessage';
import { usePortfolioDataItem } from './usePortfolioDataItem';

const baseId = 'portfolio-data-item';

export const PORTFOLIO_DATA_ID = {
  ACCOUNT_TYPE_WRAPPER: 'portfolio-data-item-account-type-wrapper',
  ACCOUNT_NAME: 'portfolio-data-item-account-name',
} as const;

const texts = LOCALES.screens.home.svPortfolios;

type PortfolioDataItemProps = {
  account: Partial<AccountOption>;
  accountUuid: string;
  parentId: string;
  ml?: number;
  mr?: number;
  /** Called once the account has been chosen. */
  onPortfolioCardPress: () => void;
};

/** What one managed account is worth and has earned. A press shows the account. */
export function PortfolioDataItem({
  account,
  accountUuid,
  parentId,
  ml,
  mr,
  onPortfolioCardPress,
}: PortfolioDataItemProps) {
  const { notice, isDiscreet, totalEquity, onSelectAccount, ...returns } = usePortfolioDataItem({
    accountUuid,
    onPortfolioCardPress,
  });
  const idOf = (id?: string) => getTestId({ parentId, baseId, id });
  const rows = [
    {
      id: 'earning-since',
      title: texts.totalSinceInception,
      value: returns.totalSinceInception,
      isCurrency: true,
    },
    { id: 'time-weight', title: texts.timeWeight, value: returns.timeWeightedReturn },
    { id: 'rate-of-return', title: texts.simpleRateOfReturn, value: returns.simpleRateOfReturn },
  ];
  return (
    <Bubble flex={1} p={0} ml={ml} mr={mr} testID={idOf()}>
      <TouchableBox
        flex={1}
        onPress={() => onSelectAccount(accountUuid)}
        testID={`${PORTFOLIO_DATA_ID.ACCOUNT_TYPE_WRAPPER}-${parentId}`}
      >
        {notice && <PortfolioMessage {...notice} message={t(notice.message)} />}
        <Box p={bubblePadding}>
          <Box flexDirection="row" justifyContent="space-between" gap={16} mb={8}>
            <FormattedAccountName
              type={AccountFormatTypes.Compact}
              textSize={AccountLabelsSize.HighlightedTiny}
              account={account}
              staticId={`${PORTFOLIO_DATA_ID.ACCOUNT_NAME}-${parentId}`}
            />
            <MarketChangeText
              variant="Cta2"
              value={totalEquity}
              valueMoneyOptions={{ showCurrency: true, forceSign: false }}
              highlightValue={false}
              isDiscreet={isDiscreet}
              parentId={idOf('value')}
            />
          </Box>
          {rows.map(({ id, title, value, isCurrency = false }) => (
            <BalanceValue
              key={id}
              title={t(title)}
              variant="Note"
              value={value}
              isCurrency={isCurrency}
              highlightValue
              isDiscreet={isDiscreet}
              parentId={idOf(id)}
            />
          ))}
        </Box>
      </TouchableBox>
    </Bubble>
  );
}
