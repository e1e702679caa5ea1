import { useAnalyticsV2 } from '@tolvar/app';
import {
  Box,
  RefreshControl,
  ShadowBox,
  SpinnerBox,
  TypographyBox,
  useAppTheme,
  useConstCallback,
  useKeyboard,
  useSafeBoxInsets,
  useShadowController,
} from '@tolvar/common-kit';
import { Button, Icon } from '@tolvar/design-system';
import { useEffect } from 'react';
import { ScrollView } from 'react-native';
import { AfterInteractionRender } from '../../components/kit/AfterInteractionRender';
import { HintDialogProvider } from '../../education/HintDialogProvider';
import { FractionalSharesDisclaimerDrawer } from '../../fractional-shares/FractionalSharesDisclaimerDrawer';
import { LOCALES, t } from '../../locales/keys';
import { refreshGroup } from '../../model/refreshGroup';
import { GACustomScreenNames } from '../../model/screenNames';
import { OrderAccountSelector } from '../account/OrderAccountSelector';
import { OEHeaderContentAlignment, OrderEntryHeader } from '../frame/OrderEntryHeader';
import { OrderEntryModalWrapper } from '../frame/OrderEntryModalWrapper';
import { useOERefreshData } from '../frame/useOERefreshData';
import { orderAction, useSharedOrderEntryProps } from '../state/SharedOrderEntryProps';
import { useOrderEntryValidation } from '../validation/useOrderEntryValidation';
import { OE_SETUP_ID } from './constants';
import { OrderEntryError } from './OrderEntryError';
import { OrderInputs } from './OrderInputs';
import { SymbolInfo } from './SymbolInfo';
import { useOrderEntrySetup, useSetupRefresh } from './useOrderEntrySetup';

const texts = LOCALES.orderEntry;

export const HEADER_ID = { SYMBOL_INFO: 'order-entry-setup-header-symbol-info' } as const;

/** Where an order is entered. */
export const OrderEntrySetup = () => (
  <AfterInteractionRender>
    <HintDialogProvider>
      <Form />
    </HintDialogProvider>
  </AfterInteractionRender>
);

function Form() {
  const { data: quote } = useSharedOrderEntryProps().quoteDetails;
  const { isQuantityInfoError } = useOrderEntryValidation();
  const refresh = useSetupRefresh();
  const shadows = useShadowController();
  const { oGoNextRef, fractionalSharesDrawerRef, ...next } = useOrderEntrySetup();
  useOERefreshData();
  return (
    <>
      <OrderEntryModalWrapper
        HeaderComponent={
          <Header
            symbol={quote?.symbol}
            description={quote?.description}
            isRefreshing={refresh.isRefreshingLocal}
            onRefresh={refresh.onEmitRefreshData}
          />
        }
      >
        <ShadowBox scrollY={shadows.scrollY} endOffset={shadows.endOffset}>
          <ScrollView
            testID={OE_SETUP_ID.BASE}
            contentContainerStyle={{ flexGrow: 1 }}
            stickyHeaderIndices={[0]}
            nestedScrollEnabled
            keyboardDismissMode="none"
            keyboardShouldPersistTaps="handled"
            onScroll={shadows.onContentScroll}
            onLayout={shadows.onLayoutInner}
            onContentSizeChange={shadows.onContentSizeChange}
            refreshControl={
              <RefreshControl
                refreshGroup={refreshGroup.OrderEntry}
                refreshing={refresh.isRefreshing}
                onRefresh={refresh.onRefreshData}
              />
            }
          >
            <SymbolInfo isQuantityInfoError={isQuantityInfoError} />
            <Box px={24}>
              <OrderInputs />
              <Box mt={8}>
                <OrderAccountSelector />
              </Box>
            </Box>
            <Box flexGrow={1} />
            <NextStep {...next} />
          </ScrollView>
        </ShadowBox>
      </OrderEntryModalWrapper>
      <FractionalSharesDisclaimerDrawer ref={fractionalSharesDrawerRef} onGoNext={oGoNextRef} />
    </>
  );
}

type NextStepProps = {
  /** The firm could not begin the order. */
  stockError: boolean;
  isStarting: boolean;
  nextDisabled: boolean;
  onGoNext: () => void;
};

function NextStep({ stockError, isStarting, nextDisabled, onGoNext }: NextStepProps) {
  const { bottom } = useSafeBoxInsets(16);
  const { keyboardOpened } = useKeyboard({ useWillShow: true, useWillHide: true });
  const { accountUuid } = useSharedOrderEntryProps().state.editState ?? {};
  return (
    <Box px={24} pt={16} pb={bottom}>
      {stockError && !keyboardOpened && <OrderEntryError accountUuid={accountUuid} />}
      <Button
        title={t(texts.setupScreenCta)}
        isDisabled={nextDisabled}
        isLoading={isStarting}
        onPress={onGoNext}
        testID={OE_SETUP_ID.SEND_ORDER}
      />
    </Box>
  );
}

type HeaderProps = {
  symbol?: string;
  description?: string;
  isRefreshing: boolean;
  onRefresh: () => void;
};

function Header({ symbol, description, isRefreshing, onRefresh }: HeaderProps) {
  const { textSecondary } = useAppTheme().colors;
  const { onLogScreenView } = useAnalyticsV2();
  const { action } = useSharedOrderEntryProps().state.editState ?? {};
  const logView = useConstCallback((side?: string) => {
    const { OrderEntryBuy, OrderEntrySell } = GACustomScreenNames;
    const name = side === orderAction.Buy ? OrderEntryBuy : OrderEntrySell;
    onLogScreenView(name, { category: 'trading' });
  });
  useEffect(() => logView(action), [action, logView]);
  return (
    <OrderEntryHeader contentAlignment={OEHeaderContentAlignment.Left}>
      <Box flexDirection="row" alignItems="center" alignSelf="stretch" gap={12}>
        <TypographyBox
          variant="BodyS"
          role="heading"
          color={textSecondary}
          numberOfLines={2}
          flex={1}
          testID={HEADER_ID.SYMBOL_INFO}
        >
          {`${symbol || '--'} (${description || '--'})`}
        </TypographyBox>
        {isRefreshing ? (
          <SpinnerBox type="solid" size="small" />
        ) : (
          <Icon name="refresh" onPress={onRefresh} />
        )}
      </Box>
    </OrderEntryHeader>
  );
}
