import { onFirstUse } from '@tolvar/common-kit';
import type { ComponentType } from 'react';
import type { OaaKycProfileModalRoute, OaaKycProfileRoute } from '../../model';

type Route =
  | (typeof OaaKycProfileRoute)[keyof typeof OaaKycProfileRoute]
  | (typeof OaaKycProfileModalRoute)[keyof typeof OaaKycProfileModalRoute];

/** The code of a screen comes when the client first gets there. */
const toScreen = (name: Route, load: () => Promise<ComponentType>) => ({
  name,
  component: onFirstUse(load),
});

/** The first one is where the profile begins; the order of the others doesn't matter. */
export const screens = [
  toScreen(
    'ResidentialAddressScreen',
    async () => (await import('../residence/ResidentialAddressScreen')).ResidentialAddressScreen,
  ),
];

export const modals: ReturnType<typeof toScreen>[] = [];
