import LottieView, { type AnimationObject } from 'lottie-react-native';
import { type Ref, useImperativeHandle, useRef } from 'react';
import Animated, { useAnimatedProps } from 'react-native-reanimated';
import type { AnimationHandle, AnimationPlayerProps } from '.';

const AnimatedLottieView = Animated.createAnimatedComponent(LottieView);

export function AnimationPlayer({
  source,
  progress,
  loop = false,
  autoPlay = false,
  resizeMode,
  style,
  testID,
  ref,
}: AnimationPlayerProps & { ref?: Ref<AnimationHandle> }) {
  const player = useRef<LottieView>(null);
  useImperativeHandle(ref, () => ({
    play: () => player.current?.play(),
    reset: () => player.current?.reset(),
  }));
  const moving = useAnimatedProps(() =>
    typeof progress === 'object' ? { progress: progress.value } : {},
  );
  return (
    <AnimatedLottieView
      ref={player}
      source={source as unknown as AnimationObject}
      progress={typeof progress === 'object' ? undefined : progress}
      animatedProps={moving}
      loop={loop}
      autoPlay={autoPlay}
      resizeMode={resizeMode}
      style={style}
      testID={testID}
    />
  );
}
