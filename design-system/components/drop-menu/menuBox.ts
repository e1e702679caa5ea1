import type { ViewStyle } from 'react-native';
import { castShadow } from '../../theme/castShadow';
import type { FernlightTheme } from '../../theme/types';

export const menuShadow = castShadow(8, '0 1px 4.65px rgba(0, 0, 0, 0.3)');

export const getMenuBoxStyle = ({ fdsColors, surface }: FernlightTheme): ViewStyle => ({
  backgroundColor: fdsColors.body100,
  borderWidth: surface.borderWidth.hairline,
  borderStyle: 'solid',
  borderColor: fdsColors.body400,
  borderRadius: surface.borderRadius.s,
});
