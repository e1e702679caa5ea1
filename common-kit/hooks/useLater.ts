import { startTransition, useEffect, useState } from 'react';

/**
 * Turns true so many milliseconds after the first drawing: for what may wait until the client has
 * seen what they came for. Whatever appears then is drawn in small pieces, between frames.
 */
export function useLater(milliseconds: number) {
  const [isLater, setIsLater] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => startTransition(() => setIsLater(true)), milliseconds);
    return () => clearTimeout(timer);
  }, [milliseconds]);
  return isLater;
}
