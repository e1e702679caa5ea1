import { getInitialRouteParams } from '@tolvar/app';
import { onFirstUse } from '@tolvar/common-kit';
import type { ComponentType } from 'react';
import type { RouteParams } from '../model/routes';
import { GAScreenNames } from '../model/screenNames';

/**
 * One line of a table of screens. The code comes when the screen is first opened. With a category
 * its views are logged under a name of their own.
 */
export const toScreen = (
  name: keyof RouteParams,
  load: () => Promise<ComponentType>,
  category?: string,
) => ({
  name,
  component: onFirstUse(load),
  initialParams:
    category === undefined
      ? undefined
      : getInitialRouteParams({ screenName: GAScreenNames[name] ?? name, category }),
});
