import { SCREENS, t } from '../../locales/keys';
import { NetWorth } from '../../sections/financial/NetWorth';
import { ProfileState } from '../../store/ProfileState';
import { EditScreen } from '../frame/EditScreen';
import { useNetWorth } from './useFinancialEdit';

const TEXTS = SCREENS.financial.netWorth;

export function NetWorthScreen() {
  const { ref, onChange, handleSubmit, ...edit } = useNetWorth();
  const stored = ProfileState.financialProfile?.profile;
  return (
    <EditScreen
      {...edit}
      title={t(TEXTS.headerTitle)}
      headerId="networth-screen"
      buttonId="networth-screen-save"
      onSave={handleSubmit}
    >
      <NetWorth
        ref={ref}
        initialValue={stored}
        initialAnnualIncome={stored?.annualIncome}
        onChange={onChange}
        onSubmit={handleSubmit}
        description={t(TEXTS.underHeaderText)}
        whyWeAsk
      />
    </EditScreen>
  );
}
