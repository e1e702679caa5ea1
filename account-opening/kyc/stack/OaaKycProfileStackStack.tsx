import { StageNavigator } from '../../application/StageNavigator';
import { KycProfileContainer } from './KycProfileContainer';
import { modals, screens } from './screens';

/** What the firm has to know of a client before it opens an account. */
export const OaaKycProfileStackStack = () => (
  <KycProfileContainer>
    {({ initialRouteName }) => (
      <StageNavigator screens={screens} modals={modals} initialRouteName={initialRouteName} />
    )}
  </KycProfileContainer>
);
