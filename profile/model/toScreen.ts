import { onFirstUse } from '@tolvar/common-kit';
import type { ComponentType } from 'react';
import type { RouteParams } from './routes';

/** One line of a table of screens. The code comes when the screen is first opened. */
export const toScreen = (name: keyof RouteParams, load: () => Promise<ComponentType>) => ({
  name,
  component: onFirstUse(load),
});
