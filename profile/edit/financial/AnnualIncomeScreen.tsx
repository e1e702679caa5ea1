import { SCREENS, t } from '../../locales/keys';
import { AnnualIncome } from '../../sections/financial/AnnualIncome';
import { ProfileState } from '../../store/ProfileState';
import { EditScreen } from '../frame/EditScreen';
import { useAnnualIncome } from './useFinancialEdit';

const TEXTS = SCREENS.financial.annualIncome;

export function AnnualIncomeScreen() {
  const { ref, onChange, handleSubmit, ...edit } = useAnnualIncome();
  const stored = ProfileState.financialProfile?.profile;
  return (
    <EditScreen
      {...edit}
      title={t(TEXTS.headerTitle)}
      headerId="annual-income-screen"
      buttonId="annual-income-screen-save"
      onSave={handleSubmit}
    >
      <AnnualIncome
        ref={ref}
        initialValue={stored?.annualIncome}
        initialLiquidAssetValue={stored?.liquidAssets}
        onChange={onChange}
        onSubmit={handleSubmit}
        description={t(TEXTS.underHeaderText)}
        whyWeAsk
      />
    </EditScreen>
  );
}
