import { Box, getTestId, HighlightText, TypographyBox } from '@tolvar/common-kit';
import { Button } from '@tolvar/design-system';
import { Container } from '../../components/Container';
import { AccountNumbers } from './AccountNumbers';
import { BillPaymentSteps } from './BillPaymentSteps';
import { SelectInstitution } from './SelectInstitution';
import { baseId, useDepositMoney } from './useDepositMoney';

/** How a client deposits by paying the firm as a bill, in the online banking of his bank. */
export function BillPayments() {
  const { t, selectedInstitution, ...screen } = useDepositMoney();
  const highlight = t('billPayment.highlightOtherMethods');
  return (
    <Container
      title={t('billPayment.screenName')}
      onBack={screen.onBack}
      onClose={screen.onExitFlow}
      testIdBackButton={baseId}
    >
      <Box gap={24}>
        <TypographyBox
          variant="BodyM"
          testID={getTestId({ parentId: baseId, id: 'description-text' })}
        >
          {t('billPayment.description')}
        </TypographyBox>
        <HighlightText
          variant="BodyM"
          highlightConfig={{ text: highlight, props: { onPress: screen.onOtherMethods } }}
          testID={getTestId({ parentId: baseId, id: 'other-methods' })}
        >
          {t('billPayment.otherMethods', { highlight })}
        </HighlightText>
        <SelectInstitution
          globalStep={1}
          value={selectedInstitution}
          onChange={screen.setSelectedInstitution}
          parentId={baseId}
        />
        <AccountNumbers globalStep={2} parentId={baseId} />
        <BillPaymentSteps globalStep={3} parentId={baseId} />
        <Button
          title={t('billPayment.cta')}
          iconName="launch"
          iconPosition="right"
          isDisabled={!selectedInstitution}
          onPress={screen.onLoginToOnlineBanking}
          testID={getTestId({ parentId: baseId, id: 'cta' })}
        />
      </Box>
    </Container>
  );
}
