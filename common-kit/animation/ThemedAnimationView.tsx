import {
  type AnimationHandle,
  AnimationPlayer,
  type AnimationPlayerProps,
  type AnimationSource,
} from '@tolvar/platform/animation';
import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { View } from 'react-native';
import { crashlyticsReport } from '../analytics/reports';
import { type AnimationFile, type ThemedSources, useThemedLottie } from './useThemedLottie';

type ThemedAnimationViewProps = ThemedSources &
  Omit<AnimationPlayerProps, 'source' | 'style'> & { ref?: Ref<AnimationHandle> };

/** Fills its parent with an animation in the colours of the theme. */
export function ThemedAnimationView({ ref, autoPlay = false, ...props }: ThemedAnimationViewProps) {
  const { currentSource, restProps } = useThemedLottie(props);
  const source = useAnimationFile(currentSource);
  const player = useRef<AnimationHandle>(null);
  // It may be told to play before its file is there.
  const isPlaying = useRef(autoPlay);
  useImperativeHandle(ref, () => ({
    play() {
      isPlaying.current = true;
      player.current?.play();
    },
    reset() {
      isPlaying.current = false;
      player.current?.reset();
    },
  }));
  return (
    <View style={[{ flex: 1, width: '100%' }, props.style]}>
      {source && (
        <AnimationPlayer
          {...restProps}
          ref={player}
          source={source}
          autoPlay={isPlaying.current}
          style={{ width: '100%', height: '100%' }}
        />
      )}
    </View>
  );
}

function useAnimationFile(file: AnimationFile) {
  const [loaded, setLoaded] = useState<{ file: AnimationFile; source: AnimationSource }>();
  useEffect(() => {
    if (typeof file !== 'function') return;
    let isCurrent = true;
    file().then(
      (source) => isCurrent && setLoaded({ file, source }),
      (error) => crashlyticsReport(error, '[ThemedAnimationView]'),
    );
    return () => {
      isCurrent = false;
    };
  }, [file]);
  if (typeof file !== 'function') return file;
  return loaded?.file === file ? loaded.source : undefined;
}
