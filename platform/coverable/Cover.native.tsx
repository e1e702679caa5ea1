import { View } from 'react-native';
import type { CoverProps } from '.';

export const Cover = ({ isOpen: _, ...props }: CoverProps) => <View {...props} />;
