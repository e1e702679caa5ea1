import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useSharedOrderEntryProps } from '../state/SharedOrderEntryProps';

/** Loads the order's data again whenever the screen comes to the front. */
export function useOERefreshData() {
  const { onRefreshData } = useSharedOrderEntryProps();
  const isFocused = useIsFocused();
  useEffect(() => {
    if (isFocused) void onRefreshData();
  }, [isFocused, onRefreshData]);
}
