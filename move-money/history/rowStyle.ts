import type { ViewStyle } from 'react-native';

/** A card that is drawn as the row of a list: a line below it, and nothing around it. */
export const getRowStyle = (divider: string): ViewStyle => ({
  margin: 0,
  marginHorizontal: 24,
  paddingHorizontal: 0,
  paddingVertical: 12,
  borderWidth: 0,
  borderBottomWidth: 1,
  borderColor: divider,
  borderRadius: 0,
});
