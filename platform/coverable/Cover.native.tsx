export { View as Cover } from 'react-native';
