import type { ViewProps } from 'react-native';

export type CoverableProps = ViewProps & { isCovered: boolean };

export type CoverProps = ViewProps & {
  /** For a menu that stays drawn while it is closed. */
  isOpen?: boolean;
};

/** For a menu over the page: takes the focus when it opens, to what is chosen already. */
export { Cover } from './Cover';
/**
 * For what may lie under something else: neither keys nor a screen reader get there meanwhile. The
 * focus comes back with it.
 */
export { Coverable } from './Coverable';
/** For what only looks like a control, within one that speaks for it. */
export { Likeness } from './Likeness';
