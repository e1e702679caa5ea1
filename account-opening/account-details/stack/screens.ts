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
];

export const modals: ReturnType<typeof toScreen>[] = [];
