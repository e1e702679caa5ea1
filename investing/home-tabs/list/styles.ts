import { StyleSheet } from 'react-native';

export const tabListStyles = StyleSheet.create({
  container: { flex: 1 },
  contentContainer: { flexGrow: 1 },
  footerContainer: { flexGrow: 1, justifyContent: 'flex-end' },
});
