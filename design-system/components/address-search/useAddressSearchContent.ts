import { recordError } from '@tolvar/platform/crash-reports';
import { useRef, useState } from 'react';
import type { SearchSettings } from './types';

export function useAddressSearchContent<Address>({
  onSearch,
  searchInputInitialValue = '',
}: Pick<SearchSettings<Address>, 'onSearch' | 'searchInputInitialValue'>) {
  const [text, setText] = useState(searchInputInitialValue);
  const [addresses, setAddresses] = useState<readonly Address[]>();
  const [pending, setPending] = useState(0);
  const latestText = useRef(text);

  async function search(sought: string) {
    latestText.current = sought;
    setText(sought);
    setPending((count) => count + 1);
    try {
      const found = await onSearch(sought);
      // Answers come in any order, and the client may have typed on.
      if (latestText.current === sought) setAddresses(found);
    } catch (error) {
      const message = error instanceof Error ? error.name : 'Unknown';
      recordError({ tag: 'AddressSearch', message });
    } finally {
      setPending((count) => count - 1);
    }
  }

  return {
    text,
    addresses,
    isLoading: pending > 0,
    showEmptyState: addresses?.length === 0,
    searchAddress: (sought: string) => void search(sought),
    clearText: () => void search(''),
  };
}
