import { onFirstUse } from '../feedback/onFirstUse';
import { ApplicationStateTypes } from '../model';
import type { OaaApplicationProps } from './useOaaApplicationContainer';

export const OaaApplicationStack = onFirstUse<OaaApplicationProps>(
  async () => (await import('./OaaApplicationStack')).OaaApplicationStack,
  ({ onApplicationStateChanged, pendingAccountUuid, pendingApplicationUuid }) =>
    onApplicationStateChanged?.({
      type: ApplicationStateTypes.Saved,
      accountUuid: pendingAccountUuid,
      applicationUuid: pendingApplicationUuid,
    }),
);
