import { useState } from 'react';
import { useOaaApplicationContext } from '../../application/context';
import { StageNavigator } from '../../application/StageNavigator';
import { OaaAccountDetailsRoute } from '../../model';
import { AccountDetailsContainer } from './AccountDetailsContainer';
import { modals, screens } from './screens';

/** From the purpose of the account to its signed papers. */
export function OaaAccountDetailsStack() {
  const { generatedAccountUuid } = useOaaApplicationContext();
  // Once there is an account, only its papers are left.
  const [initialRouteName] = useState(
    generatedAccountUuid ? OaaAccountDetailsRoute.ESign : undefined,
  );
  return (
    <AccountDetailsContainer>
      <StageNavigator screens={screens} modals={modals} initialRouteName={initialRouteName} />
    </AccountDetailsContainer>
  );
}
