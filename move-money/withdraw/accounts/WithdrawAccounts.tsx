import {
  Box,
  LoadFailure,
  LoadingView,
  NavigationHeader,
  ScrollView,
  TypographyBox,
} from '@tolvar/common-kit';
import { Button } from '@tolvar/design-system';
import { NOT_BELOW } from '../../components/Container';
import { DropDown } from '../../components/DropDown';
import { LOCALES, t } from '../../locales/keys';
import { AccountSelector } from './AccountSelector';
import { AccountTip } from './AccountTip';
import { BankDetails } from './BankDetails';
import { Disclosure } from './Disclosure';
import { baseId, WITHDRAW_ID } from './ids';
import { OtherWaysToWithdraw } from './OtherWaysToWithdraw';
import { useWithdrawAccounts } from './useWithdrawAccounts';

/** Where the money comes from, and where it goes. */
export function WithdrawAccounts() {
  const screen = useWithdrawAccounts();
  const { ScreenContainer, externalAccount } = screen;
  const isHeld = screen.issue === 'accountHeld';
  return (
    <ScreenContainer flex={1} filterEdges={NOT_BELOW}>
      <NavigationHeader
        title={t(LOCALES.withdraw.withdrawMoney)}
        onBack={screen.goBack}
        onClose={screen.onExitFlow}
        testID={baseId}
      />
      <ScrollView
        staticTestId={WITHDRAW_ID.SCROLL_VIEW}
        style={{ flex: 1 }}
        contentContainerStyle={{ padding: 24 }}
      >
        <TypographyBox variant="DisplayS" mb={24} testID={WITHDRAW_ID.TITLE}>
          {t(LOCALES.withdraw.selectAccounts)}
        </TypographyBox>
        <AccountSelector
          label={t(LOCALES.withdraw.fromBrimvel)}
          options={screen.accountItems}
          selectedItem={screen.selectedItem}
          onAccountSelect={screen.onAccountSelect}
          disabled={!screen.accountItems.length}
          testID={baseId}
        />
        <AccountTip parentId={baseId} account={screen.account} />
        <Box mt={24} minHeight={80}>
          <LoadingView isLoading={screen.isLoading} parentId={baseId}>
            {screen.issue ? (
              <LoadFailure
                parentId={baseId}
                text={isHeld ? t(LOCALES.withdraw.accountHeld) : undefined}
                onTryAgain={isHeld ? undefined : screen.onTryAgain}
              />
            ) : (
              <DropDown
                label={t(LOCALES.withdraw.toBank)}
                options={screen.externalAccountItems}
                value={externalAccount?.eft_id}
                onOptionPress={screen.onSelectExternalAccount}
                testID={baseId}
              />
            )}
          </LoadingView>
        </Box>
        <BankDetails externalAccount={externalAccount} />
      </ScrollView>
      <Box px={24} pt={12} pb={screen.bottomInset}>
        <OtherWaysToWithdraw />
        <Disclosure />
        <Button
          title={t(LOCALES.common.next)}
          isDisabled={screen.nextDisabled}
          onPress={screen.goNext}
          testID={WITHDRAW_ID.BUTTON_NEXT}
        />
      </Box>
    </ScreenContainer>
  );
}
