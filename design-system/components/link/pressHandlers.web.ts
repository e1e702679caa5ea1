import type { GestureResponderEvent } from 'react-native';

type Handler = (event: GestureResponderEvent) => void;

/** A browser's text knows whole presses only; their two ends come from the responder. */
export const pressHandlers = (press: { press: Handler; pressIn: Handler; pressOut: Handler }) => ({
  onPress: press.press,
  onStartShouldSetResponder: () => true,
  onResponderGrant: press.pressIn,
  onResponderRelease: press.pressOut,
  onResponderTerminate: press.pressOut,
  tabIndex: 0 as const,
});
