import { NavigationContext, useIsFocused } from '@react-navigation/native';
import { useContext } from 'react';

/** Whether the screen has the focus. Outside any screen there is nothing that could cover it. */
export function useIsInFront() {
  // A component stays inside or outside a screen for as long as it is mounted.
  if (!useContext(NavigationContext)) return true;
  return useIsFocused();
}
