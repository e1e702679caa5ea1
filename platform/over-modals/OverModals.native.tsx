import type { ReactNode } from 'react';
import { FullWindowOverlay } from 'react-native-screens';
import { IS_IOS } from '../os/os';

type Props = {
  children: ReactNode;
  /** Leaves nothing else to see, so that a screen reader stays with it. */
  isWholeScreen?: boolean;
};

/**
 * An iPhone draws an open modal over everything that the app draws elsewhere. This lies over all
 * modals that are open when it appears, so it is drawn only while it has something to show.
 */
export function OverModals({ children, isWholeScreen = false }: Props) {
  if (!IS_IOS) return children;
  return (
    <FullWindowOverlay unstable_accessibilityContainerViewIsModal={isWholeScreen}>
      {children}
    </FullWindowOverlay>
  );
}
