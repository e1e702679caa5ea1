import { onFirstUse } from '@tolvar/common-kit';
import type { ComponentType } from 'react';
import type { OaaAccountDetailsModalRoute, OaaAccountDetailsRoute } from '../../model';

type Named<Table> = Table[keyof Table];
type Route = Named<typeof OaaAccountDetailsRoute> | Named<typeof OaaAccountDetailsModalRoute>;

/** The code of a screen comes when the client first gets there. */
const toScreen = (name: Route, load: () => Promise<ComponentType>) => ({
  name,
  component: onFirstUse(load),
});

/** Only the first place matters: there the client begins. */
export const screens = [
  toScreen(
    'AccountUsagePurpose',
    async () => (await import('../purpose/AccountUsagePurposeScreen')).AccountUsagePurposeScreen,
  ),
  toScreen(
    'AccountTradeOptions',
    async () =>
      (await import('../trade-options/AccountTradeOptionsScreen')).AccountTradeOptionsScreen,
  ),
  toScreen('Agreements', async () => (await import('../agreements')).AgreementsScreen),
  toScreen(
    'ConsentCommunications',
    async () =>
      (await import('../consents/ConsentCommunicationsScreen')).ConsentCommunicationsScreen,
  ),
  toScreen('Casl', async () => (await import('../casl/CaslScreen')).CaslScreen),
  toScreen(
    'SecurityHolderMaterials',
    async () =>
      (await import('../materials/SecurityHolderMaterialsScreen')).SecurityHolderMaterialsScreen,
  ),
  toScreen(
    'AccountPolicy',
    async () => (await import('../casl/AccountPolicyScreen')).AccountPolicyScreen,
  ),
  toScreen(
    'IdentityVerificationChoice',
    async () => (await import('../identity')).IdentityVerificationChoiceScreen,
  ),
  toScreen('ESign', async () => (await import('../signing')).ESignScreen),
  toScreen('ESignDocuments', async () => (await import('../signing')).ESignDocumentsScreen),
  toScreen('IMASignDocuments', async () => (await import('../signing')).IMASignDocumentsScreen),
];

export const modals = [
  toScreen('InvestingAgreementsModal', async () => (await import('../documents')).Agreements),
  toScreen(
    'InvestingLegacyAgreementsModal',
    async () => (await import('../documents')).LegacyAgreements,
  ),
];
