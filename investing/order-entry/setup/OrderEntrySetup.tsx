import { useAnalyticsV2 } from '@tolvar/app';
import {
  Box,
  RefreshControl,
  ShadowBox,
  SpinnerBox,
  TypographyBox,
  useAppTheme,
  useConstCallback,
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
import { ExtendedInput } from '../inputs/ExtendedInput';
import { SwitchInputButtonComponent as SwitchInputButton } from '../inputs/SwitchInputButton';
import { orderAction, useSharedOrderEntryProps } from '../state/SharedOrderEntryProps';
import { FiledName } from '../validation/useOrderEntryValidation';
import { OrderEntryError } from './OrderEntryError';
import { SymbolInfo } from './SymbolInfo';
import { MAX_INPUT_LENGTH, MAX_INPUT_VALUE, useOrderEntrySetup } from './useOrderEntrySetup';

const texts = LOCALES.orderEntry;

export const OE_SETUP_ID = {
  BASE: 'order-entry-setup',
  DOLLAR_AMOUNT: 'order-entry-setup-dollar-amount',
  QUANTITY: 'order-entry-setup-order-quantity',
  LIMIT_PRICE: 'order-entry-setup-limit-price',
  SEND_ORDER: 'order-entry-setup-send-order',
  ESTIMATED_ORDER_TITLE: 'order-entry-setup-estimated-order-title',
  ESTIMATED_ORDER_VALUE: 'order-entry-setup-estimated-order-value',
} as const;
export const HEADER_ID = { SYMBOL_INFO: 'order-entry-setup-header-symbol-info' } as const;

const SWITCH_INPUT_ACTION_SIZE = 52;

type Setup = ReturnType<typeof useOrderEntrySetup>;

/** Where an order is entered. */
export const OrderEntrySetup = () => (
  <AfterInteractionRender>
    <HintDialogProvider>
      <Form />
    </HintDialogProvider>
  </AfterInteractionRender>
);

function Form() {
  const setup = useOrderEntrySetup();
  const { quoteDetails, isRefreshingLocal } = setup;
  const shadows = useShadowController();
  return (
    <>
      <OrderEntryModalWrapper
        isLoading={setup.isLoading}
        HeaderComponent={
          <Header
            symbol={quoteDetails.data?.symbol}
            description={quoteDetails.data?.description}
            isRefreshing={isRefreshingLocal}
            onRefresh={setup.onEmitRefreshData}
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
                refreshing={setup.isRefreshing}
                onRefresh={setup.onRefreshData}
              />
            }
          >
            <SymbolInfo isQuantityInfoError={setup.isQuantityInfoError} />
            <Box px={24}>
              <Inputs {...setup} />
              <Box mt={8}>
                <OrderAccountSelector />
              </Box>
            </Box>
            <Box flexGrow={1} />
            <Box px={24} pt={16} pb={setup.bottomInset}>
              {setup.stockError && !setup.keyboardOpened && (
                <OrderEntryError accountUuid={setup.editState?.accountUuid} />
              )}
              <Button
                title={t(texts.setupScreenCta)}
                isDisabled={setup.nextDisabled}
                onPress={setup.onGoNext}
                testID={OE_SETUP_ID.SEND_ORDER}
              />
            </Box>
          </ScrollView>
        </ShadowBox>
      </OrderEntryModalWrapper>
      <FractionalSharesDisclaimerDrawer
        ref={setup.fractionalSharesDrawerRef}
        onGoNext={setup.oGoNextRef}
      />
    </>
  );
}

const inColumn = {
  minWidth: SWITCH_INPUT_ACTION_SIZE,
  textAlign: 'center',
  marginRight: -2,
} as const;

function Inputs(setup: Setup) {
  const { isLimitOrder, isDollarAmountOrder, quoteCurrency } = setup;
  return (
    <>
      {isLimitOrder && (
        <ExtendedInput
          label={t(texts.limitPrice)}
          prefix="$"
          suffix={quoteCurrency}
          maxLength={MAX_INPUT_LENGTH}
          value={setup.priceValue}
          onChangeText={setup.onOrderPriceChange}
          error={setup.limitPriceError}
          formatType="none"
          keyboardType="decimal-pad"
          returnKeyType="done"
          autoFocus
          onFocusChanged={setup.onFieldFocusChanged(FiledName.LIMIT_PRICE)}
          testID={OE_SETUP_ID.LIMIT_PRICE}
        />
      )}
      {!isLimitOrder && isDollarAmountOrder && (
        <Box mb={setup.dollarAmountErrorText ? SWITCH_INPUT_ACTION_SIZE / 2 : 0}>
          <ExtendedInput
            ref={setup.amountInputRef}
            label={t(texts.totalAmount)}
            prefix="$"
            suffix={quoteCurrency}
            suffixTextStyle={inColumn}
            maxLength={MAX_INPUT_LENGTH}
            value={setup.dollarAmountValue}
            onChangeText={setup.onDollarAmountChange}
            error={setup.dollarAmountErrorText}
            formatType="none"
            keyboardType="decimal-pad"
            returnKeyType="done"
            autoFocus
            onFocusChanged={setup.onFieldFocusChanged(FiledName.DOLLAR)}
            testID={OE_SETUP_ID.DOLLAR_AMOUNT}
          />
        </Box>
      )}
      <Box mt={isLimitOrder || isDollarAmountOrder ? 8 : 0}>
        <ExtendedInput
          key={setup.quantityInputKey}
          ref={setup.quantityInputRef}
          label={t(texts.quantity)}
          suffix={setup.quantitySuffix}
          suffixTextStyle={isDollarAmountOrder ? inColumn : undefined}
          maxValue={MAX_INPUT_VALUE}
          value={setup.quantityValue}
          onChangeText={setup.onOrderQuantityChange}
          error={setup.quantityErrorText}
          isInfoError={setup.isQuantityInfoError}
          infoErrorIcon="fractional"
          formatType="none"
          keyboardType="decimal-pad"
          returnKeyType="done"
          autoFocus={!isLimitOrder && !isDollarAmountOrder}
          onFocusChanged={setup.onFieldFocusChanged(FiledName.QUANTITY)}
          footer={isDollarAmountOrder ? undefined : <EstimatedTotal {...setup} />}
          testID={OE_SETUP_ID.QUANTITY}
        />
        {isDollarAmountOrder && (
          <SwitchInputButton
            size={SWITCH_INPUT_ACTION_SIZE}
            topGap={8}
            background={setup.colors.grey.lvl1}
            highlightFocusTop={setup.isAmountInputFocused && !setup.dollarAmountErrorText}
            highlightFocusBottom={setup.isQuantityInputFocused}
            highlightErrorBottom={!!setup.quantityErrorText}
            onSwitch={setup.onSwitchInput}
          />
        )}
      </Box>
    </>
  );
}

const EstimatedTotal = ({ estimatedValue }: Setup) => (
  <Box flexDirection="row" justifyContent="space-between" flex={1}>
    <TypographyBox variant="Note" testID={OE_SETUP_ID.ESTIMATED_ORDER_TITLE}>
      {t(texts.estimatedOrderTotal)}
    </TypographyBox>
    <TypographyBox variant="Note" testID={OE_SETUP_ID.ESTIMATED_ORDER_VALUE}>
      {estimatedValue}
    </TypographyBox>
  </Box>
);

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
