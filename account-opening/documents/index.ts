import { onFirstUse } from '@tolvar/common-kit';

export const DocumentsManagerStack = onFirstUse(
  async () => (await import('./DocumentsManagerStack')).DocumentsManagerStack,
);
