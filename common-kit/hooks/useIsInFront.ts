import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useState } from 'react';

/** Whether the screen has the focus. Outside any screen there is nothing that could cover it. */
export function useIsInFront() {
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
