import { getEstimatedValues } from '../model/estimates';
import { useSharedOrderEntryProps } from '../state/SharedOrderEntryProps';

/** What the order on the screen would come to. */
export function useEstimatedValues() {
  const { state, quoteMarket } = useSharedOrderEntryProps();
  return getEstimatedValues(state.editState, quoteMarket.data);
}
