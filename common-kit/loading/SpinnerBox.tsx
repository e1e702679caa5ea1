import { Spinner, type SpinnerProps } from '@tolvar/design-system';
import { isOn } from '@tolvar/platform/build-settings';
import { ActivityIndicator } from 'react-native';
import { Box, type BoxProps } from '../boxes/Box';

export type SpinnerBoxProps = BoxProps & Pick<SpinnerProps, 'type' | 'color' | 'size'>;

export function SpinnerBox({
  type = 'indeterminate',
  color = 'green',
  size,
  ...props
}: SpinnerBoxProps) {
  // Automated tests wait for an endless animation to end.
  const isPlain = isOn('E2E');
  const isSmall = size === 'xSmall' || size === 'small';
  return (
    <Box {...props}>
      {isPlain ? (
        <ActivityIndicator size={isSmall ? 'small' : 'large'} />
      ) : (
        <Spinner type={type} color={color} size={size} />
      )}
    </Box>
  );
}
