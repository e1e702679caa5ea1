import { onBack } from '@tolvar/platform/back';
import { useConstCallback } from '@tolvar/platform/const-callback';
import { useEffect } from 'react';
import { useIsInFront } from './useIsInFront';

type Options = { handler?: () => void; disabled?: boolean };

/** Takes the back button while its screen is in front; a covered screen leaves it to the one above. */
export function useBackHandler({ handler, disabled = false }: Options = {}) {
  const run = useConstCallback(() => handler?.());
  const isFocused = useIsInFront();

  useEffect(() => {
    if (disabled || !isFocused) return;
    return onBack(() => {
      run();
      return true;
    });
  }, [disabled, isFocused, run]);
}
