import { RefreshControlView } from '@tolvar/common-kit';
import { memo, type ReactNode } from 'react';
import type { OrderEntryModalParams } from '../../model/routes';
import { baseId, SharedOrderEntryPropsContext } from './SharedOrderEntryProps';
import { useSharedOrderEntryValue } from './useSharedOrderEntryValue';

type Props = { children?: ReactNode; initialValue: OrderEntryModalParams };

/** Holds one order for as long as its screens are open. */
export const SharedOrderEntryPropsProvider = memo(function SharedOrderEntryPropsProvider({
  children,
  initialValue,
}: Props) {
  const value = useSharedOrderEntryValue(initialValue);
  return (
    <SharedOrderEntryPropsContext.Provider value={value}>
      <RefreshControlView updated={value.lastUpdated} parentId={baseId}>
        {children}
      </RefreshControlView>
    </SharedOrderEntryPropsContext.Provider>
  );
});
