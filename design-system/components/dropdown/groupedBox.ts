import type { ViewStyle } from 'react-native';
import type { FernlightTheme } from '../../theme/types';
import { type BoxState, getBaseTextInputContainerStyle } from '../input/baseStyles';

/** The box of dropdowns and grouped inputs: a locked one stays grey while it has the focus. */
export function getGroupedBoxStyle(theme: FernlightTheme, state: BoxState): ViewStyle {
  const isLocked = state.isDisabled || state.isReadOnly;
  return {
    ...getBaseTextInputContainerStyle(theme, state),
    ...(isLocked && !state.hasError && { borderColor: theme.fdsColors.body400 }),
  };
}
