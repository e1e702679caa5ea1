import { onAppState } from '@tolvar/platform/app-state';

export const AppLifecycle = {
  addEventListener: (_event: 'change', handler: (state: string) => void) => ({
    remove: onAppState(handler),
  }),
};
