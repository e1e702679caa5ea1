import Svg, { Path } from 'react-native-svg';
import type { DrawingProps } from '../theme/types';

/** A drawing on the usual grid of 24 by 24. */
export const createIcon = (path: string) =>
  function IconDrawing({ width = 24, height = 24, ...props }: DrawingProps) {
    return (
      <Svg viewBox="0 0 24 24" width={width} height={height} {...props}>
        <Path d={path} />
      </Svg>
    );
  };
