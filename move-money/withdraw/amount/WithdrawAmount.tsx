import {
  BottomSheet,
  Box,
  getTestId,
  IS_IOS,
  LoadingView,
  NavigationHeader,
  RefreshControl,
  ScrollView,
  TypographyBox,
  useAppTheme,
} from '@tolvar/common-kit';
import { Button } from '@tolvar/design-system';
import { KeyboardAvoidingView } from 'react-native';
import { NOT_BELOW } from '../../components/Container';
import { LOCALES, t } from '../../locales/keys';
import { AmountInput } from './AmountInput';
import { AvailableToWithdraw } from './AvailableToWithdraw';
import { ExchangeMoney } from './ExchangeMoney';
import { baseId, WITHDRAW_AMOUNT_ID } from './ids';
import { useWithdrawAmount } from './useWithdrawAmount';

/** How much, beside what there is. */
export function WithdrawAmount() {
  const screen = useWithdrawAmount();
  const { ScreenContainer, currency } = screen;
  const { red } = useAppTheme().colors;
  return (
    <ScreenContainer flex={1} filterEdges={NOT_BELOW}>
      <KeyboardAvoidingView
        behavior={IS_IOS ? 'padding' : undefined}
        keyboardVerticalOffset={-screen.bottomInset}
        style={{ flex: 1 }}
      >
        <NavigationHeader
          title={t(LOCALES.withdraw.withdrawMoney)}
          onBack={screen.goBack}
          onClose={screen.onExitFlow}
          testID={baseId}
        />
        <ScrollView
          staticTestId={WITHDRAW_AMOUNT_ID.SCROLL_VIEW}
          keyboardShouldPersistTaps="handled"
          style={{ flex: 1 }}
          contentContainerStyle={{ padding: 24 }}
          refreshControl={
            <RefreshControl
              refreshGroup={baseId}
              refreshing={screen.isRefreshing}
              onRefresh={screen.onRefresh}
            />
          }
        >
          <TypographyBox variant="DisplayS" testID={WITHDRAW_AMOUNT_ID.TITLE}>
            {t(LOCALES.withdrawAmount.title)}
          </TypographyBox>
          <Box my={32}>
            <AmountInput
              ref={screen.amountInputRef}
              currency={currency}
              value={screen.amount}
              onChangeText={screen.onChangeAmount}
              accessibilityLabel={t(LOCALES.withdrawAmount.title)}
              testID={getTestId({ baseId, id: 'quantity' })}
            />
          </Box>
          {!!currency && (
            <LoadingView isLoading={screen.isLoading} parentId={baseId}>
              <AvailableToWithdraw
                withdrawCurrency={currency}
                availableToWithdraw={screen.totalBuyingPower}
                parentId={baseId}
              />
            </LoadingView>
          )}
        </ScrollView>
        <Box px={24} pt={12} pb={screen.bottomInset}>
          {!screen.enoughMoneyInCombined && (
            <TypographyBox
              variant="BodyS"
              color={red.lvl5}
              mb={12}
              testID={WITHDRAW_AMOUNT_ID.ERROR_MESSAGE}
            >
              {t(LOCALES.withdrawAmount.amountMustBeLess, { currency })}
            </TypographyBox>
          )}
          <Button
            title={t(LOCALES.common.next)}
            isDisabled={screen.disableButton}
            onPress={screen.onReviewWithdraw}
            testID={WITHDRAW_AMOUNT_ID.BUTTON_NEXT}
          />
        </Box>
      </KeyboardAvoidingView>
      {!!currency && (
        <BottomSheet
          ref={screen.exchangeMoneyRef}
          headerTitle={t(LOCALES.modals.exchangeMoney.title)}
          headerRight={<Box />}
        >
          <ExchangeMoney
            withdrawCurrency={currency}
            valueToExchange={screen.valueToExchange}
            parentId={baseId}
            onEdit={screen.onEdit}
            goNext={screen.goNext}
          />
        </BottomSheet>
      )}
    </ScreenContainer>
  );
}
