import type { AnimationItem } from 'lottie-web';
import { type Ref, useEffect, useImperativeHandle, useRef } from 'react';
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
  const container = useRef<HTMLDivElement>(null);
  const player = useRef<AnimationItem>(undefined);
  const wanted = useRef(progress);
  wanted.current = progress;

  useImperativeHandle(ref, () => ({
    play: () => player.current?.play(),
    reset: () => player.current?.goToAndStop(0, true),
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
        autoplay: autoPlay && wanted.current === undefined,
      });
      show(player.current, wanted.current);
    });
    return () => {
      isGone = true;
      player.current?.destroy();
    };
  }, [source, loop, autoPlay]);

  useEffect(() => show(player.current, progress), [progress]);

  return <div ref={container} data-testid={testID} style={style} />;
}

function show(player: AnimationItem | undefined, progress: number | undefined) {
  if (player && progress !== undefined) player.goToAndStop(progress * player.totalFrames, true);
}
