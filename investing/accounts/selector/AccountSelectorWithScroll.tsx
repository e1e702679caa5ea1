import { useAnalytics } from '@tolvar/app';
import {
  Box,
  getTestId,
  getTestIdProps,
  RefreshControl,
  SCROLL_EVENT_THROTTLE,
  useAppTheme,
} from '@tolvar/common-kit';
import { ScrollPage } from '@tolvar/common-kit/lists';
import type { ReactNode } from 'react';
import type { ScrollViewProps, StyleProp, ViewStyle } from 'react-native';
import { useAppSelector } from '../../store/hooks';
import { WithoutAccounts } from '../open/WithoutAccounts';
import { selectHasAccountsOptions } from '../store/selectors';
import { AccountSelector, type AccountSelectorProps } from './AccountSelector';

type Props = Omit<ScrollViewProps, 'refreshControl' | 'testID'> &
  Pick<
    AccountSelectorProps,
    | 'selectedAccount'
    | 'onAccountSelect'
    | 'labelAbove'
    | 'hintLocaleBase'
    | 'isDefaultFirst'
    | 'productTypes'
    | 'isShowAll'
    | 'symbol'
    | 'parentId'
  > & {
    refreshGroup: string;
    isRefreshing: boolean;
    onRefreshFail: (failure: { noInternet?: boolean }) => void;
    /** Stay at the top with the selector while the children scroll. */
    ListHeaderComponent?: ReactNode;
    ListSubHeaderComponent?: ReactNode;
    listHeaderComponentStyle?: StyleProp<ViewStyle>;
    /** Called while less than half a window is left below. */
    onEndReached?: () => void;
  };

const baseId = 'account-selector-with-scroll';

/** Without them the indicator can turn up in the middle of the screen. */
const SCROLL_INDICATOR_INSETS = { right: 1 };

/** A screen's content under the selector of the account that it shows; a `List` may be part of it. */
export function AccountSelectorWithScroll({
  refreshGroup,
  isRefreshing,
  onRefreshFail,
  selectedAccount,
  onAccountSelect,
  labelAbove,
  hintLocaleBase,
  isDefaultFirst,
  productTypes,
  isShowAll,
  symbol,
  onEndReached,
  ListHeaderComponent,
  ListSubHeaderComponent,
  listHeaderComponentStyle,
  parentId,
  children,
  ...props
}: Props) {
  const { background } = useAppTheme().colors;
  const { onHandleScrollDepth } = useAnalytics();
  const hasAccounts = useAppSelector(selectHasAccountsOptions);
  return (
    <ScrollPage
      {...getTestIdProps({ parentId, baseId })}
      stickyHeaderIndices={[0]}
      scrollIndicatorInsets={SCROLL_INDICATOR_INSETS}
      scrollEventThrottle={SCROLL_EVENT_THROTTLE}
      onScroll={(event) => {
        onHandleScrollDepth(event);
        const { contentOffset, contentSize, layoutMeasurement: window } = event.nativeEvent;
        const below = contentSize.height - contentOffset.y - window.height;
        if (below < window.height / 2) onEndReached?.();
      }}
      refreshControl={
        <RefreshControl
          refreshing={isRefreshing}
          refreshGroup={refreshGroup}
          onFail={onRefreshFail}
        />
      }
      {...props}
    >
      <Box py={12} bg={background} style={[{ zIndex: 1 }, listHeaderComponentStyle]}>
        {ListHeaderComponent}
        <AccountSelector
          labelAbove={labelAbove}
          selectedAccount={selectedAccount}
          hintLocaleBase={hintLocaleBase}
          onAccountSelect={onAccountSelect}
          productTypes={productTypes}
          isDefaultFirst={isDefaultFirst}
          isShowAll={isShowAll}
          symbol={symbol}
          alignItems="flex-start"
          mx={24}
          parentId={getTestId({ parentId, baseId })}
        />
        {ListSubHeaderComponent}
      </Box>
      {hasAccounts ? children : <WithoutAccounts />}
    </ScrollPage>
  );
}
