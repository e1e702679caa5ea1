import type { AnimationSource } from '@tolvar/platform/animation';
import type { StyleProp, ViewStyle } from 'react-native';
import { useTheme } from '../shell-context/theme';

/** A file, or the way to load it, so that it is fetched when it is first shown. */
export type AnimationFile = AnimationSource | (() => Promise<AnimationSource>);

export type ThemedSources = {
  sourceLight: AnimationFile;
  /** Without it the light one serves both themes. */
  sourceDark?: AnimationFile;
  style?: StyleProp<ViewStyle>;
};

/** Chooses the animation of the present theme. */
export function useThemedLottie<Props extends ThemedSources>({
  sourceLight,
  sourceDark,
  style: _,
  ...restProps
}: Props) {
  const { dark } = useTheme();
  return { currentSource: (dark && sourceDark) || sourceLight, restProps };
}
