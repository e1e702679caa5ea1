import { LOCALES, t } from '../../locales/keys';
import { useProfileContext } from '../../services/ProfileContext';
import { AmountModal, type AmountModalProps } from './AmountModal';
import { areBothZero } from './amounts';

const TEXTS = LOCALES.financial.annualIncome;

/** Changes the income while the client is asked for the net worth. */
export function AnnualIncomeModal({
  liquidAssets,
  description = t(TEXTS.modal.description),
  ...props
}: AmountModalProps & { liquidAssets?: string }) {
  const { financialProfileService } = useProfileContext();
  return (
    <AmountModal
      {...props}
      title={t(TEXTS.modal.title)}
      description={description}
      label={t(TEXTS.inputLabel)}
      isConflict={(annualIncome) => areBothZero(annualIncome, liquidAssets)}
      save={async (annualIncome) => financialProfileService.updateAnnualIncome({ annualIncome })}
      tag="[KYC update annualIncome API error]"
      testID="annual-income-modal-component"
    />
  );
}
