import { DRAWS_ELEVATION, USE_NATIVE_DRIVER } from '@tolvar/platform/os';
import { type ComponentProps, useEffect, useState } from 'react';
import {
  Animated,
  type GestureResponderEvent,
  type StyleProp,
  View,
  type ViewStyle,
} from 'react-native';
import { usePressed } from '../../hooks/usePressed';
import { Icon } from '../../icons/Icon';
import { getTestingIdProperties, type TestingIDs } from '../../test-ids/testingIds';
import { useFernlightProvider } from '../../theme/FernlightContext';
import { TouchArea } from '../touch-area/TouchArea';

export type SwitcherProps = Omit<
  ComponentProps<typeof TouchArea>,
  'onPress' | 'style' | 'children' | 'ref'
> & {
  isSelected?: boolean;
  /** Called on every press; the caller flips the value. */
  onChange: (event: GestureResponderEvent) => void;
  isDisabled?: boolean;
  style?: StyleProp<ViewStyle>;
  testingIDs?: TestingIDs<'knob'>;
};

const DURATION = 150;
/** The track's length less the knob's. */
const WAY = 12;
const KNOB_ICON = 10;

const shadow: ViewStyle = DRAWS_ELEVATION
  ? { shadowColor: '#000', elevation: 3 }
  : { boxShadow: '0 1px 2px rgba(0, 0, 0, 0.24)' };

export function Switcher({
  isSelected = false,
  onChange,
  isDisabled = false,
  style,
  testingIDs,
  ...props
}: SwitcherProps) {
  const { fdsColors, sizes, surface } = useFernlightProvider().theme;
  const [isPressed, press] = usePressed(props);
  const { transitionAnim, transitionIconAnim } = useSlide(isSelected);
  const round = { borderRadius: surface.borderRadius.xl };
  const slide = { transform: [{ translateX: transitionAnim }] };
  const rotate = transitionIconAnim.interpolate({
    inputRange: [0, 1],
    outputRange: ['0deg', '45deg'],
  });
  const [on, off] = isDisabled
    ? ([fdsColors.primary100, fdsColors.body300] as const)
    : ([fdsColors.primary400, fdsColors.body500] as const);
  const iconFill = isDisabled ? fdsColors.body400 : fdsColors.primaryContrast400;

  return (
    <TouchArea {...props} {...press} disabled={isDisabled} onPress={onChange}>
      <View
        style={[
          {
            ...round,
            width: sizes.m,
            height: sizes.xxxs,
            backgroundColor: isSelected ? fdsColors.primary200 : fdsColors.body400,
          },
          style,
        ]}
      >
        <Animated.View
          style={{
            ...round,
            ...slide,
            position: 'absolute',
            left: -10,
            top: -14,
            width: sizes.l,
            height: sizes.l,
            opacity: 0.4,
            zIndex: -1,
            backgroundColor: isPressed ? fdsColors.primary200 : 'transparent',
          }}
        />
        <Animated.View
          {...getTestingIdProperties(testingIDs)?.knob}
          style={{
            ...round,
            ...slide,
            ...shadow,
            ...centred,
            position: 'absolute',
            top: -4,
            width: sizes.xs,
            height: sizes.xs,
            backgroundColor: isSelected ? on : off,
          }}
        >
          <Animated.View style={{ ...centred, zIndex: 3, transform: [{ rotate }] }}>
            <Icon
              name="clear"
              size={KNOB_ICON}
              fill={iconFill}
              style={{ opacity: isSelected ? 0 : 1 }}
            />
            <Icon
              name="check"
              size={KNOB_ICON}
              fill={iconFill}
              style={{
                position: 'absolute',
                opacity: isSelected ? 1 : 0,
                transform: [{ rotate: '-45deg' }],
              }}
            />
          </Animated.View>
        </Animated.View>
      </View>
    </TouchArea>
  );
}

const centred: ViewStyle = { alignItems: 'center', justifyContent: 'center' };

function useSlide(isSelected: boolean) {
  const [values] = useState(() => ({
    transitionAnim: new Animated.Value(isSelected ? WAY : 0),
    transitionIconAnim: new Animated.Value(isSelected ? 1 : 0),
  }));
  useEffect(() => {
    const move = (value: Animated.Value, toValue: number) =>
      Animated.timing(value, {
        toValue,
        duration: DURATION,
        useNativeDriver: USE_NATIVE_DRIVER,
        isInteraction: false,
      });
    Animated.parallel([
      move(values.transitionAnim, isSelected ? WAY : 0),
      move(values.transitionIconAnim, isSelected ? 1 : 0),
    ]).start();
  }, [isSelected, values]);
  return values;
}
