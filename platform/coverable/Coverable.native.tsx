import { View } from 'react-native';
import type { CoverableProps } from '.';

export const Coverable = ({ isCovered, ...props }: CoverableProps) => (
  <View {...props} aria-hidden={isCovered} />
);
