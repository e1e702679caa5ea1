import type { FernlightTheme } from '../../theme/types';

export type RadioFlags = {
  isActive: boolean;
  isDisabled?: boolean;
  isReadOnly?: boolean;
  hasError?: boolean;
};

type Prefix = 'default' | 'error' | 'readonly' | 'disabled';
export type RadioState = `${Prefix}-${'selected' | 'unselected'}`;

export function getRadioState({
  isActive,
  isDisabled,
  isReadOnly,
  hasError,
}: RadioFlags): RadioState {
  const prefix = isDisabled ? 'disabled' : isReadOnly ? 'readonly' : hasError ? 'error' : 'default';
  return `${prefix}-${isActive ? 'selected' : 'unselected'}`;
}

export function getRadioIndicatorColors({
  theme,
  ...flags
}: RadioFlags & { theme: FernlightTheme }) {
  const { primary200, primary400, danger400, body100, body400, body500 } = theme.fdsColors;
  const filled = (color: string) => ({ borderColor: color, backgroundColor: color });
  const empty = (borderColor: string) => ({ borderColor, backgroundColor: body100 });
  const colors: Record<RadioState, { borderColor: string; backgroundColor: string }> = {
    'readonly-selected': filled(primary200),
    'disabled-selected': filled(primary200),
    'readonly-unselected': empty(body400),
    'disabled-unselected': empty(body400),
    'error-selected': filled(danger400),
    'error-unselected': empty(danger400),
    'default-selected': filled(primary400),
    'default-unselected': empty(body500),
  };
  return colors[getRadioState(flags)];
}
