import { useDelay } from '@tolvar/common-kit';

/** In milliseconds: of a burst of presses only the last counts. */
const DEBOUNCE_VALUE = 300;

/** Carries out what the last press asked for, once no other has followed. */
export function useLastPress() {
  const { after } = useDelay();
  return (run: () => void) => after(DEBOUNCE_VALUE, run);
}
