import { type EffectCallback, useEffect, useRef } from 'react';

/** Runs once, after the first drawing; what it returns runs when the component goes. */
export function useMount(effect: EffectCallback) {
  const first = useRef(effect);
  useEffect(() => first.current(), []);
}
