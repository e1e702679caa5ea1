import { useWindowDimensions } from 'react-native';

/** Small phones, where a screen leaves out what it can do without. */
export const isTinyWindowSize = ({ width, height }: { width: number; height: number }) =>
  width <= 375 && height <= 740;

export const useTinyWindowSize = () => isTinyWindowSize(useWindowDimensions());
