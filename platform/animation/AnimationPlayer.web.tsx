import type { AnimationItem } from 'lottie-web';
import { type Ref, useEffect, useImperativeHandle, useRef } from 'react';
import { useAnimatedReaction } from 'react-native-reanimated';
import { useConstCallback } from '../const-callback';
import type { AnimationHandle, AnimationPlayerProps } from '.';

export function AnimationPlayer({
  source,
  progress,
  loop = false,
  autoPlay = false,
  resizeMode = 'contain',
  style,
  testID,
  ref,
}: AnimationPlayerProps & { ref?: Ref<AnimationHandle> }) {
  const container = useRef<HTMLDivElement>(null);
  const player = useRef<AnimationItem>(undefined);
  const getWanted = useConstCallback(() => progress);
  // It may be told to play before it has been loaded.
  const isPlaying = useRef(autoPlay);

  useImperativeHandle(ref, () => ({
    play() {
      isPlaying.current = true;
      player.current?.play();
    },
    reset() {
      isPlaying.current = false;
      player.current?.goToAndStop(0, true);
    },
  }));

  useEffect(() => {
    let isGone = false;
    import('lottie-web/build/player/lottie_light').then(({ default: lottie }) => {
      if (isGone || !container.current) return;
      player.current = lottie.loadAnimation({
        container: container.current,
        // The player writes into what it is given.
        animationData: structuredClone(source),
        loop,
        autoplay: isPlaying.current && getWanted() === undefined,
        rendererSettings: {
          preserveAspectRatio: resizeMode === 'cover' ? 'xMidYMid slice' : 'xMidYMid meet',
        },
      });
      show(player.current, getMoment(getWanted()));
    });
    return () => {
      isGone = true;
      player.current?.destroy();
    };
  }, [source, loop, resizeMode, getWanted]);

  useAnimatedReaction(
    () => getMoment(progress),
    (moment) => show(player.current, moment),
    [progress],
  );

  return <div ref={container} data-testid={testID} style={style} />;
}

const getMoment = (progress: AnimationPlayerProps['progress']) =>
  typeof progress === 'object' ? progress.value : progress;

function show(player: AnimationItem | undefined, progress: number | undefined) {
  if (player && progress !== undefined) player.goToAndStop(progress * player.totalFrames, true);
}
