import { LoadingView } from '@tolvar/common-kit';
import { type ReactNode, useEffect, useState } from 'react';
import { ConsentState, fetchConsents } from './consents';
import { fetchEnterpriseAccounts } from './enterpriseAccounts';
import { fetchFeatures } from './features';
import { useServiceContext } from './services';

/** Loads what decides which screens a client may see, before they see any. */
export function FeaturesProvider({ children }: { children: ReactNode }) {
  const { staggeredRolloutService, enterpriseAccountsService, consentAgreementService } =
    useServiceContext();
  const [isLoading, setIsLoading] = useState(true);

  useEffect(() => {
    let isGone = false;
    setIsLoading(true);
    Promise.allSettled([
      fetchFeatures(staggeredRolloutService),
      fetchEnterpriseAccounts(enterpriseAccountsService),
      fetchConsents(consentAgreementService),
    ]).then(([, , consents]) => {
      if (isGone) return;
      if (consents.status === 'rejected') ConsentState.setConsentsError(true);
      setIsLoading(false);
    });
    return () => {
      isGone = true;
    };
  }, [staggeredRolloutService, enterpriseAccountsService, consentAgreementService]);

  return isLoading ? <LoadingView isLoading size="large" parentId="" /> : children;
}
