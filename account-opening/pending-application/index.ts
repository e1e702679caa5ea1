import { onFirstUse } from '@tolvar/common-kit';
import type { PendingApplicationProps } from './usePendingApplicationView';

export const PendingApplicationView = onFirstUse<PendingApplicationProps>(
  async () => (await import('./PendingApplicationView')).PendingApplicationView,
);
