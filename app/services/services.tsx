import { isOn } from '@tolvar/platform/build-settings';
import { createContext, type ReactNode, useCallback, useContext, useState } from 'react';
import { apiClient } from '../http/apiClient';
import { HttpClient } from '../http/HttpClient';
import {
  ConsentAgreementService,
  type ConsentService,
  ThrowConsentAgreementService,
} from './consents';
import {
  type AccountsLookup,
  EnterpriseAccountsService,
  fetchEnterpriseAccounts,
  InMemoryEnterpriseAccountsService,
  ThrowEnterpriseAccountsService,
} from './enterpriseAccounts';
import {
  type FeaturesService,
  InMemoryStaggeredRolloutService,
  StaggeredRolloutService,
  ThrowStaggeredRolloutService,
} from './features';

export type Services = {
  staggeredRolloutService: FeaturesService;
  enterpriseAccountsService: AccountsLookup;
  consentAgreementService: ConsentService;
};

export const ServiceContext = createContext<Services>({
  staggeredRolloutService: new ThrowStaggeredRolloutService(),
  enterpriseAccountsService: new ThrowEnterpriseAccountsService(),
  consentAgreementService: new ThrowConsentAgreementService(),
});

export const useServiceContext = () => useContext(ServiceContext);

const client = new HttpClient(apiClient);

const createServices = (): Services => ({
  staggeredRolloutService: isOn('staggeredRolloutEnabled')
    ? new StaggeredRolloutService(client)
    : new InMemoryStaggeredRolloutService(),
  enterpriseAccountsService: isOn('enterpriseAccountsEnabled')
    ? new EnterpriseAccountsService(client)
    : new InMemoryEnterpriseAccountsService(),
  consentAgreementService: new ConsentAgreementService(client),
});

export function ServiceProvider({ children }: { children: ReactNode }) {
  const [services] = useState(createServices);
  return <ServiceContext.Provider value={services}>{children}</ServiceContext.Provider>;
}

type Outcome = { onSuccess: () => void; onError: (error: unknown) => void };

export function useEnterpriseAccountsService() {
  const { enterpriseAccountsService } = useServiceContext();
  const refreshEnterpriseAccounts = useCallback(
    ({ onSuccess, onError }: Outcome) =>
      void fetchEnterpriseAccounts(enterpriseAccountsService).then(onSuccess, onError),
    [enterpriseAccountsService],
  );
  return { refreshEnterpriseAccounts };
}
