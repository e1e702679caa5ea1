import LottieView, { type AnimationObject } from 'lottie-react-native';
import { type Ref, useImperativeHandle, useRef } from 'react';
import type { AnimationHandle, AnimationPlayerProps } from '.';

export function AnimationPlayer({
  source,
  progress,
  loop = false,
  autoPlay = false,
  style,
  testID,
  ref,
}: AnimationPlayerProps & { ref?: Ref<AnimationHandle> }) {
  const player = useRef<LottieView>(null);
  useImperativeHandle(ref, () => ({
    play: () => player.current?.play(),
    reset: () => player.current?.reset(),
  }));
  return (
    <LottieView
      ref={player}
      source={source as unknown as AnimationObject}
      progress={progress}
      loop={loop}
      autoPlay={autoPlay}
      style={style}
      testID={testID}
    />
  );
}
