import type { ReactNode } from 'react';
import { Animated, StyleSheet, View, type ViewProps } from 'react-native';
import { useTimedValue } from '../../hooks/useTimedValue';
import { Icon } from '../../icons/Icon';
import { type TestingIDs, useTestingIDs } from '../../test-ids/testingIds';
import { Typography } from '../../text/Typography';
import { useFernlightProvider } from '../../theme/FernlightContext';
import { clampProgress } from '../progress-bar/ProgressIndicator';
import { Ring } from './Ring';

/** Large circles have room for a label. */
const SIZES = {
  small: { size: 24, strokeWidth: 2, check: 16, isLarge: false },
  medium: { size: 40, strokeWidth: 4, check: 24, isLarge: false },
  large: { size: 120, strokeWidth: 8, check: 64, isLarge: true },
};
const completedValue = 100;
const FADE = 300;

type ProgressCircleProps = ViewProps & {
  progress: number;
  /** "custom" shows no check mark at the end, and takes a label of its own. */
  variant?: 'percentage' | 'custom';
  renderLabel?: () => ReactNode;
  /** Only a large one shows its label. */
  size?: keyof typeof SIZES;
  testingIDs?: TestingIDs<'innerLabel' | 'checkIcon'>;
};

/** How far one thing has come, with a check mark at its end. */
export function ProgressCircle({
  progress,
  size = 'medium',
  variant = 'percentage',
  renderLabel,
  style,
  testID,
  testingIDs,
  ...props
}: ProgressCircleProps) {
  const isCustom = variant === 'custom';
  const circle = SIZES[size];
  const { fdsColors } = useFernlightProvider().theme;
  const ids = useTestingIDs(testID, testingIDs, {
    innerLabel: '{testID}-inner-label',
    checkIcon: '{testID}-check-icon',
  });
  const isCompleted = !isCustom && progress === completedValue;
  const opacity = useTimedValue(isCompleted ? 1 : 0, FADE);
  const centred = [
    StyleSheet.absoluteFill,
    { alignItems: 'center', justifyContent: 'center' },
  ] as const;

  return (
    <View {...props} testID={testID} style={[{ width: circle.size, height: circle.size }, style]}>
      <Ring progress={progress} size={circle.size} strokeWidth={circle.strokeWidth} />
      {circle.isLarge && (
        <View style={centred}>
          {isCustom && renderLabel ? (
            renderLabel()
          ) : (
            <Typography
              variant="DisplayM"
              numberOfLines={1}
              style={{ textAlign: 'center' }}
              {...ids?.innerLabel}
            >{`${Math.round(clampProgress(progress))}%`}</Typography>
          )}
        </View>
      )}
      {isCompleted && (
        <Animated.View
          style={[
            centred,
            {
              opacity,
              borderRadius: circle.size / 2,
              borderWidth: circle.strokeWidth,
              borderColor: fdsColors.primary400,
              backgroundColor: fdsColors.body100,
            },
          ]}
        >
          <Icon name="check" size={circle.check} fill={fdsColors.primary400} {...ids?.checkIcon} />
        </Animated.View>
      )}
    </View>
  );
}
