import { Box } from '@tolvar/common-kit';
import { Button } from '@tolvar/design-system';
import { useLogScreenNameAnalytics } from '../../analytics/useLogScreenNameAnalytics';
import { Container } from '../../components/Container';
import { InstantDepositMethod } from '../../model/constants';
import { DepositDetails } from '../amount/DepositDetails';
import { TDSecureContainer } from '../card-check/TDSecureContainer';
import { CONFIRM_DEPOSIT } from './ids';
import { useConfirmDeposit } from './useConfirmDeposit';

/** All of a deposit, before the client sends it. */
export function ConfirmDeposit() {
  useLogScreenNameAnalytics();
  const deposit = useConfirmDeposit();
  const isByCard = deposit.requestType === InstantDepositMethod.VisaDirect;

  const renderFrame = (onPressContinue: () => void) => (
    <Container
      title={deposit.title}
      description={deposit.subTitle}
      buttonTitle={deposit.buttonTitle}
      disabledContinue={deposit.disabledContinue}
      onPressContinue={onPressContinue}
      isSending={deposit.isLoading}
      onBack={deposit.goBack}
      onClose={deposit.onCloseDepositFlow}
      actionButton={
        <Box mt={16}>
          <Button
            variant="Secondary"
            title={deposit.secondaryButtonTitle}
            isDisabled={deposit.isLoading}
            onPress={deposit.onSecondaryButtonType}
            testID={CONFIRM_DEPOSIT.EDIT_DETAILS}
          />
        </Box>
      }
      testIdBackButton={CONFIRM_DEPOSIT.BACK}
      testIdScroll={CONFIRM_DEPOSIT.SCROLL}
      testIdDescription={CONFIRM_DEPOSIT.DESCRIPTION}
      testIdContinueButton={CONFIRM_DEPOSIT.CONTINUE}
    >
      <Box mt={24}>
        <DepositDetails
          method={InstantDepositMethod.VisaDirect}
          requestType={deposit.requestType}
          depositAmount={deposit.depositAmount}
          accountToFundName={deposit.accountToFundName}
          accountToFundSubName={deposit.accountToFundSubName}
          accountFrom={deposit.fromAccountName}
          fundingSource={deposit.fundingSource}
          amountError={deposit.error}
          onDepositAmountChange={deposit.onDepositAmountChange}
          testIds={CONFIRM_DEPOSIT.CARDS}
        />
      </Box>
    </Container>
  );

  if (!isByCard) return renderFrame(deposit.completePreAuthorizedDeposit);
  return (
    <TDSecureContainer
      isLoading={deposit.isLoading}
      depositAmount={deposit.depositAmount}
      depositFundingSourceId={deposit.fundingSource?.fundingSourceId}
      depositFundingSource={deposit.fundingSource}
      depositAccountUuid={deposit.account?.key}
      onDepositRequest={deposit.onDepositRequest}
      onPressContinueSideEffect={deposit.onPressContinueSideEffect}
    >
      {({ onPressContinue }) => renderFrame(onPressContinue)}
    </TDSecureContainer>
  );
}
