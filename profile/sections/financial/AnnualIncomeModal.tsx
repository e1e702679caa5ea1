import { translate } from '@tolvar/common-kit/translation';
import { LOCALES } from '../../locales/keys';
import { useProfileContext } from '../../services/ProfileContext';
import { AmountModal, type AmountModalProps } from './AmountModal';
import { areBothZero } from './amounts';

const TEXTS = LOCALES.financial.annualIncome;

/** Changes the income while the client is asked for the net worth. */
export function AnnualIncomeModal({
  liquidAssets,
  description = translate(TEXTS.modal.description),
  ...props
}: AmountModalProps & { liquidAssets?: string }) {
  const { financialProfileService } = useProfileContext();
  return (
    <AmountModal
      {...props}
      title={translate(TEXTS.modal.title)}
      description={description}
      label={translate(TEXTS.inputLabel)}
      isConflict={(annualIncome) => areBothZero(annualIncome, liquidAssets)}
      save={async (annualIncome) => financialProfileService.updateAnnualIncome({ annualIncome })}
      tag="[KYC update annualIncome API error]"
      testID="annual-income-modal-component"
    />
  );
}
