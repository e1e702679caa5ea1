import type { AffiliationRecord } from '../../../model/employment';
import { AffiliationSection, type AffiliationSectionProps } from './AffiliationSection';

type Props = AffiliationSectionProps & { employmentSpouseAffiliation?: AffiliationRecord | null };

/** Whether the client works in the trade, and for whom. */
export const Affiliation = ({ employmentSpouseAffiliation, ...props }: Props) => (
  <AffiliationSection
    {...props}
    toRequest={({ isAffiliated, affiliationFirmName, affiliationExchangeID }) => ({
      employmentAffiliation: {
        isAffiliated,
        affiliationFirmName: affiliationFirmName?.trim(),
        affiliationExchangeID,
      },
      employmentSpouseAffiliation,
    })}
    tag="[KYC update affiliation API error]"
  />
);
