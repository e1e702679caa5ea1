import type { AffiliationRecord } from '../../../model/employment';
import { AffiliationSection, type AffiliationSectionProps } from './AffiliationSection';

type Props = AffiliationSectionProps & { employmentAffiliation?: AffiliationRecord | null };

/** Whether the client's spouse works in the trade, and for whom. */
export const SpouseAffiliation = ({ employmentAffiliation, ...props }: Props) => (
  <AffiliationSection
    {...props}
    toRequest={(employmentSpouseAffiliation) => ({
      employmentAffiliation,
      employmentSpouseAffiliation,
    })}
    tag="[KYC update spouse affiliation API error]"
  />
);
