import { useAmplitude as useShellAmplitude } from '@tolvar/app';
import { getFlag } from '@tolvar/platform/product-analytics';

export const useAmplitude = () => ({
  onTrack: useShellAmplitude().onTrack,
  getAmplitudeFlag: getFlag,
});
