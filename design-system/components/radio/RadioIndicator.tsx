import { USE_NATIVE_DRIVER } from '@tolvar/platform/os';
import { type ComponentProps, useEffect, useState } from 'react';
import { Animated, View } from 'react-native';
import { useFernlightProvider } from '../../theme/FernlightContext';
import { getRadioIndicatorColors, type RadioFlags } from './radioLook';

export type RadioIndicatorProps = ComponentProps<typeof View> &
  RadioFlags & {
    /** Accepted and without a look of its own. */
    isPressed?: boolean;
  };

const DURATION = 100;

export function RadioIndicator({
  isActive,
  isDisabled = false,
  isReadOnly = false,
  hasError = false,
  isPressed: _,
  style,
  ...props
}: RadioIndicatorProps) {
  const { theme } = useFernlightProvider();
  const { sizes, surface, fdsColors } = theme;
  const scale = useDotScale(isActive);

  return (
    <View
      {...props}
      style={[
        {
          alignItems: 'center',
          justifyContent: 'center',
          width: sizes.xs,
          height: sizes.xs,
          borderRadius: surface.borderRadius.xl,
          borderStyle: 'solid',
          borderWidth: surface.borderWidth.hairline,
          ...getRadioIndicatorColors(theme, { isActive, isDisabled, isReadOnly, hasError }),
        },
        style,
      ]}
    >
      <Animated.View
        style={{
          width: sizes.micro,
          height: sizes.micro,
          borderRadius: surface.borderRadius.xl,
          backgroundColor: fdsColors.body100,
          transform: [{ scale }],
        }}
      />
    </View>
  );
}

function useDotScale(isActive: boolean) {
  const [scale] = useState(() => new Animated.Value(isActive ? 1 : 0));
  useEffect(() => {
    Animated.timing(scale, {
      toValue: isActive ? 1 : 0,
      duration: DURATION,
      useNativeDriver: USE_NATIVE_DRIVER,
      isInteraction: false,
    }).start();
  }, [isActive, scale]);
  return scale;
}
