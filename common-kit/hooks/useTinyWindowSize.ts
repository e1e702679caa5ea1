import { Dimensions, useWindowDimensions } from 'react-native';

type WindowDimension = 'width' | 'height';

/** Up to these sizes a screen leaves out what it can do without. */
const TINY = { width: 375, height: 740 };

const sizeAtStart = Dimensions.get('window');

export const isTinyWindowSize = (dimension: WindowDimension = 'width') =>
  sizeAtStart[dimension] <= TINY[dimension];

export const useTinyWindowSize = (dimension: WindowDimension = 'width') =>
  useWindowDimensions()[dimension] <= TINY[dimension];
