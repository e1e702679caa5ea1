import type { FdsColors } from '../../theme/lightColors';
import type { sizes } from '../../theme/tokens';

export type SpinnerSize = 'xSmall' | 'small' | 'medium' | 'large';
export type SpinnerColor = 'green' | 'white' | 'black' | 'grey' | 'red';

export const SPINNER_COLORS: Record<SpinnerColor, keyof FdsColors> = {
  green: 'primary400',
  white: 'primaryContrast500',
  black: 'secondaryContrast500',
  grey: 'body400',
  red: 'danger400',
};

type Geometry = {
  box: keyof typeof sizes;
  drawing: number;
  strokeWidth: number;
  dash: number;
  /** At the start, at three quarters and at the end of a turn. */
  offsets: [number, number, number];
  path: string;
  gradient: { x1: number; y1: number; x2: number; y2: number };
};

/** Three quarters of a circle, of which the dash's offset shows a part. */
export const SPINNERS: Record<SpinnerSize, Geometry> = {
  xSmall: {
    box: 'xs',
    drawing: 16,
    strokeWidth: 2,
    dash: 50,
    offsets: [40, 8, 40],
    path: 'M8 15C11.866 15 15 11.866 15 8C15 4.13401 11.866 1 8 1C4.13401 1 1 4.13401 1 8',
    gradient: { x1: 8.525, y1: 13.775, x2: 1.175, y2: 8.175 },
  },
  small: {
    box: 's',
    drawing: 18,
    strokeWidth: 2,
    dash: 50,
    offsets: [40, 8, 40],
    path: 'M9 17C13.4183 17 17 13.4183 17 9C17 4.58172 13.4183 1 9 1C4.58172 1 1 4.58172 1 9',
    gradient: { x1: 9.6, y1: 15.6, x2: 1.2, y2: 9.2 },
  },
  medium: {
    box: 'l',
    drawing: 34,
    strokeWidth: 4,
    dash: 85,
    offsets: [60, 18, 60],
    path: 'M17 32C25.2843 32 32 25.2843 32 17C32 8.71573 25.2843 2 17 2C8.71573 2 2 8.71573 2 17',
    gradient: { x1: 18.125, y1: 29.375, x2: 2.375, y2: 17.375 },
  },
  large: {
    box: 'huge',
    drawing: 54,
    strokeWidth: 5,
    dash: 170,
    offsets: [120, 35, 120],
    path: 'M27 51C40.2548 51 51 40.2548 51 27C51 13.7452 40.2548 3 27 3C13.7452 3 3 13.7452 3 27',
    gradient: { x1: 28.8, y1: 46.8, x2: 3.6, y2: 27.6 },
  },
};
