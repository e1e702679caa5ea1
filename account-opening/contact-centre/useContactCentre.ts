import type { ContactCentreSettings } from '@tolvar/common-kit/contact-centre';
import { LOCALES, t } from '../locales/keys';
import { investingOaaConfig } from '../model';
import { useOaaFeatureToggleContext } from '../toggles';
import { useContactCenterAction } from './useContactCenterAction';

export function useContactCentre(): ContactCentreSettings {
  const { oaaOperationHoursConfig } = useOaaFeatureToggleContext();
  const { visitHelpCenter, visitHelpCenterDescription } = LOCALES.contactCentre.alternativeContact;
  return {
    ...useContactCenterAction(),
    texts: LOCALES.contactCentre,
    helpCentre: { title: visitHelpCenter, description: visitHelpCenterDescription },
    weekdays: LOCALES.common.weekdays,
    ok: t(LOCALES.common.ok),
    hoursLabelId: 'contact-center-working-hours-label',
    hours: oaaOperationHoursConfig,
    joinsSunday: true,
    textNumber: investingOaaConfig.newAccountTextPhoneNumber,
  };
}
