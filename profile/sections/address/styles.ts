import type { AppTheme } from '@tolvar/common-kit';
import { StyleSheet, type TextStyle, type ViewStyle } from 'react-native';

export const createStylesAddress = ({ colors: { green } }: AppTheme) =>
  StyleSheet.create<
    Record<'description' | 'whyWeAsk' | 'search', ViewStyle> &
      Record<'learnMore' | 'link', TextStyle>
  >({
    description: { marginBottom: 8 },
    whyWeAsk: { marginBottom: 24, alignSelf: 'flex-start' },
    search: { marginTop: 24 },
    learnMore: { marginTop: 18, color: green.lvl5 },
    link: { color: green.lvl5, textDecorationLine: 'underline' },
  });
