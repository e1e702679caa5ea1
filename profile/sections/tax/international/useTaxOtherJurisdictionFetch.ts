import { crashlyticsReport } from '@tolvar/common-kit';
import { useCallback, useEffect, useState } from 'react';
import { CountriesLookupsCollection } from '../../../services/lookups';
import { useProfileContext } from '../../../services/ProfileContext';
import { ProfileLookupState } from '../../../store/ProfileLookupState';

/** What each country asks of its taxpayers. An empty list after loading is a failure. */
export function useTaxOtherJurisdictionFetch() {
  const { customerProfileLookupsService } = useProfileContext();
  const [countries, setCountries] = useState(() => new CountriesLookupsCollection([]));
  const [isLoading, setLoading] = useState(true);

  const load = useCallback(async () => {
    setLoading(true);
    let found = ProfileLookupState.countriesLookup;
    try {
      found = await customerProfileLookupsService.getCountries();
    } catch (error) {
      crashlyticsReport(error, '[KYC fetch countries API error]');
    }
    setCountries(found);
    setLoading(false);
    return found;
  }, [customerProfileLookupsService]);

  useEffect(() => void load(), [load]);

  return { countries, isLoading, load };
}
