import type { ViewProps } from 'react-native';

const ACTIONS = [{ name: 'increment' }, { name: 'decrement' }];
const STEPS: Partial<Record<string, number>> = {
  ArrowRight: 1,
  ArrowUp: 1,
  ArrowLeft: -1,
  ArrowDown: -1,
};

/** What a screen reader says of something that is moved with a finger. */
export type Spoken = {
  /** What is chosen. */
  label?: string;
  /** The choice: its place, counted from 0, and its name. */
  position: number;
  value?: string;
};

type SliderOptions = Spoken & {
  /** The last position. */
  last: number;
  isDisabled?: boolean;
  onMove: (position: number) => void;
};

type KeyEvent = { key?: string; preventDefault: () => void };

/** Lets keys and screen readers go from position to position, where others use a finger. */
export function asSlider({ label, position, value, last, isDisabled, onMove }: SliderOptions) {
  const moveBy = (step: number) => onMove(Math.min(Math.max(position + step, 0), last));
  const props: ViewProps = {
    accessible: true,
    role: 'slider',
    tabIndex: isDisabled ? -1 : 0,
    'aria-label': label,
    'aria-valuemin': 0,
    'aria-valuemax': last,
    'aria-valuenow': position,
    'aria-valuetext': value,
    accessibilityActions: ACTIONS,
    onAccessibilityAction: ({ nativeEvent }) =>
      moveBy(nativeEvent.actionName === 'increment' ? 1 : -1),
  };
  // A browser alone tells of keys.
  const keys: object = {
    onKeyDown(event: KeyEvent) {
      const step = STEPS[event.key ?? ''];
      if (!step) return;
      event.preventDefault();
      moveBy(step);
    },
  };
  return { ...props, ...keys };
}
