import { useSafeBoxInsets } from '../hooks/useSafeBoxInsets';
import { useAppTheme } from '../theme/appTheme';
import { Box, type BoxProps } from './Box';

/** The padded body of a screen. */
export function ContentContainer({ pt = 16, pb = 24, px = 24, bg, ...props }: BoxProps) {
  const { colors } = useAppTheme();
  const { bottom } = useSafeBoxInsets();
  return (
    <Box
      flex={1}
      {...props}
      bg={bg || colors.background}
      pt={pt}
      px={px}
      pb={bottom > 0 ? 0 : pb}
    />
  );
}
