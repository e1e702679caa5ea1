export { View as Likeness } from 'react-native';
