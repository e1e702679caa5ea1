import { NavigationContext } from '@react-navigation/native';
import { onBack } from '@tolvar/platform/back';
import { useContext, useEffect, useState } from 'react';
import { useConstCallback } from './useConstCallback';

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

/** Outside any screen there is nothing that could cover it. */
function useIsInFront() {
  const navigation = useContext(NavigationContext);
  const [isFocused, setIsFocused] = useState(() => navigation?.isFocused() ?? true);
  useEffect(() => {
    if (!navigation) return;
    setIsFocused(navigation.isFocused());
    const subscriptions = [
      navigation.addListener('focus', () => setIsFocused(true)),
      navigation.addListener('blur', () => setIsFocused(false)),
    ];
    return () => {
      for (const unsubscribe of subscriptions) unsubscribe();
    };
  }, [navigation]);
  return isFocused;
}
