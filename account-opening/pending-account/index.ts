import { onFirstUse } from '@tolvar/common-kit';
import type { PendingAccountProps } from './props';

export type { DocumentsManagerRequest } from './props';

export const PendingAccountView = onFirstUse<PendingAccountProps>(
  async () => (await import('./PendingAccountView')).PendingAccountView,
);
