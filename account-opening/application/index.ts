import { onFirstUse } from '@tolvar/common-kit';
import { ApplicationStateTypes } from '../model';
import type { OaaApplicationProps } from './useOaaApplicationContainer';

export const OaaApplicationStack = onFirstUse<OaaApplicationProps>(
  async () => (await import('./OaaApplicationStack')).OaaApplicationStack,
  {
    onGiveUp: ({ onApplicationStateChanged, pendingAccountUuid, pendingApplicationUuid }) =>
      onApplicationStateChanged?.({
        type: ApplicationStateTypes.Saved,
        accountUuid: pendingAccountUuid,
        applicationUuid: pendingApplicationUuid,
      }),
  },
);
