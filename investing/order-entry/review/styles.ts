import { StyleSheet } from 'react-native';

export const styles = StyleSheet.create({
  chip: { paddingLeft: 12 },
  link: { textDecorationLine: 'underline' },
});
