import type { ReactNode } from 'react';
import { useWindowDimensions } from 'react-native';
import { GestureDetector, usePanGesture } from 'react-native-gesture-handler';
import { Box } from '../boxes/Box';
import { useBackHandler } from '../hooks/useBackHandler';

/** The strip along the left border in which a swipe back begins. */
export const GESTURE_RESPONSE_DISTANCE_HORIZONTAL = 50;

type Props = {
  children?: ReactNode;
  /** Lets the client go back as usual. */
  disabled?: boolean;
  /** Runs in place of going back. */
  handler?: () => void;
};

/** Keeps a client on a screen that must not be left by going back. */
export function PreventNavigationBackAction({ children, disabled = false, handler }: Props) {
  useBackHandler({ disabled, handler });
  const { width } = useWindowDimensions();
  // Taking the swipe is all it does: the stack's own gesture can't begin then.
  const swipe = usePanGesture({
    enabled: !disabled,
    hitSlop: { right: GESTURE_RESPONSE_DISTANCE_HORIZONTAL - width },
    activeOffsetX: [-5, 5],
    failOffsetY: [-20, 20],
    shouldCancelWhenOutside: false,
    enableTrackpadTwoFingerGesture: true,
  });
  return (
    // In a browser the defaults would stop scrolling by touch and the selection of text.
    <GestureDetector gesture={swipe} touchAction="pan-y" userSelect="auto">
      <Box flex={1} flexGrow={1} collapsable={false}>
        {children}
      </Box>
    </GestureDetector>
  );
}
