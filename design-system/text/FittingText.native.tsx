// biome-ignore lint/style/noRestrictedImports: a phone does it by itself.
export { Text as FittingText } from 'react-native';
