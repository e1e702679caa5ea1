import type { navigationRef } from '@tolvar/common-kit';
import { startView } from '@tolvar/platform/monitoring';

type Container = Pick<typeof navigationRef, 'getCurrentRoute'>;

const tracking = {
  /** Reports the screen that the client is on, once. */
  startTrackingViews(lineOfBusiness: string, container: Container) {
    const name = container.getCurrentRoute()?.name;
    if (name) startView(`${lineOfBusiness}-${name}`).catch(() => undefined);
  },
};

export const useDatadogNavigation = () => tracking;
