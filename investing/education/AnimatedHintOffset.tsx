import { useIsFocused } from '@react-navigation/native';
import { Freeze } from '@tolvar/common-kit';
import { useContext } from 'react';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { HintDialogContext } from './hint';

/** Keeps the end of a screen in reach above an open hint. */
export function AnimatedHintOffset({ verticalOffset = 0 }: { verticalOffset?: number }) {
  const isFocused = useIsFocused();
  const { offset } = useContext(HintDialogContext);
  const style = useAnimatedStyle(() => ({
    height: offset ? Math.max(0, offset.value + verticalOffset) : 0,
  }));
  return (
    <Freeze freeze={!isFocused}>
      <Animated.View style={style} />
    </Freeze>
  );
}
