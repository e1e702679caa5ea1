import type { IconMap } from '../theme/types';
import { createIcon } from './createIcon';
import { ownPaths } from './ownPaths';
import { paths } from './paths';

export const builtInIcons: IconMap = Object.fromEntries(
  Object.entries({ ...paths, ...ownPaths }).map(([name, path]) => [name, createIcon(path)]),
);
