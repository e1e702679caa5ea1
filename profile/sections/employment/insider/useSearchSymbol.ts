import { useDelayedSearch } from '../../../forms/useDelayedSearch';
import { useProfileContext } from '../../../services/ProfileContext';
import { SecurityCollection } from '../../../services/SecuritiesService';

const NOTHING = new SecurityCollection([]);
const PAUSE = 500;

/** Finds companies by symbol or name. */
export function useSearchSymbol() {
  const { securitiesService } = useProfileContext();
  const { found, isSearching, hasFailed, searchFor } = useDelayedSearch({
    search: async (query) => securitiesService.getSecurities(query),
    nothing: NOTHING,
    delay: PAUSE,
    tag: '[KYC fetch securities API error]',
  });
  return {
    symbolList: found,
    symbolListLoading: isSearching,
    symbolListFailed: hasFailed,
    onSearchSymbol: searchFor,
  };
}
