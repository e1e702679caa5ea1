import { useRoute } from '@react-navigation/native';
import { OaaManualGaTrackingScreenName, useLogScreenNameAnalytics } from '../../../analytics';
import { LegalField } from '../legal/fields';
import {
  EmploymentAffiliationDetails,
  EmploymentSpouseAffiliationDetails,
} from './AffiliationDetails';
import { EmploymentInsider } from './EmploymentInsider';
import { EmploymentPep } from './EmploymentPep';

const DETAILS = {
  [LegalField.EmploymentAffiliation]: {
    Details: EmploymentAffiliationDetails,
    view: OaaManualGaTrackingScreenName.EmployLegalDealer,
  },
  [LegalField.EmploymentSpouseAffiliation]: {
    Details: EmploymentSpouseAffiliationDetails,
    view: OaaManualGaTrackingScreenName.EmployLegalSpouseDealer,
  },
  [LegalField.EmploymentPep]: {
    Details: EmploymentPep,
    view: OaaManualGaTrackingScreenName.EmployLegalPep,
  },
  [LegalField.EmploymentInsider]: {
    Details: EmploymentInsider,
    view: OaaManualGaTrackingScreenName.EmployLegalInsider,
  },
};

/** Asks for the details of a question about the client's work that was answered with yes. */
export function EmployerLegalDetails() {
  const { fieldKey } = (useRoute().params ?? {}) as { fieldKey?: LegalField };
  const details = fieldKey && DETAILS[fieldKey];
  useLogScreenNameAnalytics(details?.view);
  return details ? <details.Details /> : null;
}
