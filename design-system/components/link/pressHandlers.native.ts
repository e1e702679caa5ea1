import type { GestureResponderEvent } from 'react-native';

type Handler = (event: GestureResponderEvent) => void;

export const pressHandlers = (press: { press: Handler; pressIn: Handler; pressOut: Handler }) => ({
  onPress: press.press,
  onPressIn: press.pressIn,
  onPressOut: press.pressOut,
});
