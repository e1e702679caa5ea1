import type { TextStyle, ViewStyle } from 'react-native';

export type ActionSheetOptions = {
  options: string[];
  /** What counts as chosen when the sheet is left without a choice. */
  cancelIndex: number;
  colorScheme: 'light' | 'dark';
  containerStyle?: ViewStyle;
  textStyle?: TextStyle;
};

export { ActionSheetLayer, showActionSheet } from './actionSheet';
