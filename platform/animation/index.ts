export type AnimationSource = Record<string, unknown>;

export type AnimationHandle = { play: () => void; reset: () => void };

export type AnimationPlayerProps = {
  source: AnimationSource;
  /** From 0 to 1: shows this moment instead of playing. */
  progress?: number;
  loop?: boolean;
  autoPlay?: boolean;
  style?: { width?: number; height?: number };
  testID?: string;
};

export { AnimationPlayer } from './AnimationPlayer';
