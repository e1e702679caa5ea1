import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { View } from 'react-native';

const HEADER_HEIGHT = 48;

export const headerOptions: NativeStackNavigationOptions = {
  title: '',
  headerBackVisible: false,
  header: () => <View style={{ height: HEADER_HEIGHT }} />,
  gestureEnabled: false,
  freezeOnBlur: true,
};
