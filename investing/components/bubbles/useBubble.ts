import { useAppTheme } from '@tolvar/common-kit';

export function useBubble() {
  const theme = useAppTheme();
  const { grey } = theme.colors;
  return {
    theme,
    bubbleUnderlayColor: theme.dark ? grey.lvl2 : grey.lvl3,
    nestedBubbleBackgroundColor: grey.lvl2,
    bubbleBackgroundColor: grey.lvl1,
  };
}
