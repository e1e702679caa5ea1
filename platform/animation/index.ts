import type { SharedValue } from 'react-native-reanimated';

export type AnimationSource = Record<string, unknown>;

export type AnimationHandle = { play: () => void; reset: () => void };

export type AnimationPlayerProps = {
  source: AnimationSource;
  /** From 0 to 1: shows this moment instead of playing. A shared value moves it without a new render. */
  progress?: number | SharedValue<number>;
  loop?: boolean;
  autoPlay?: boolean;
  /** "cover" fills the box and cuts off what is too much. */
  resizeMode?: 'contain' | 'cover';
  style?: { width?: number | '100%'; height?: number | '100%' };
  testID?: string;
};

export { AnimationPlayer } from './AnimationPlayer';
