import { DRAWS_ELEVATION } from '@tolvar/platform/os';
import type { ViewStyle } from 'react-native';
import { convertHexToRGBA } from '../format/values';

/** `offset` moves the shadow down where a platform has more than heights to draw it by. */
export const castShadow = (color: string, elevation: number, offset = 0): ViewStyle =>
  DRAWS_ELEVATION
    ? { elevation, shadowColor: color }
    : { boxShadow: `0 ${offset}px ${2 * elevation}px ${convertHexToRGBA(color, 0.2)}` };
