import { ApiVitalityGate, LoadingView } from '@tolvar/common-kit';
import type { ReactNode } from 'react';
import { NoHistory } from './NoHistory';

type HistoryStatesProps = {
  hasRows: boolean;
  isLoading: boolean;
  error: unknown;
  parentId?: string;
  children: ReactNode;
};

/** What a view of the history shows while it has no rows. */
export function HistoryStates({
  hasRows,
  isLoading,
  error,
  parentId,
  children,
}: HistoryStatesProps) {
  if (hasRows) return children;
  return (
    <LoadingView isLoading={isLoading} parentId={parentId}>
      <ApiVitalityGate error={error}>
        <NoHistory parentId={parentId} />
      </ApiVitalityGate>
    </LoadingView>
  );
}
