import { View, type ViewProps } from 'react-native';

export const Likeness = (props: ViewProps) => <View {...props} pointerEvents="none" />;
