export { View as SheetFrame } from 'react-native';
