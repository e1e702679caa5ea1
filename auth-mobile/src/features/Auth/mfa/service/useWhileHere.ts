import { useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect, useRef } from 'react';
import { withinSession } from '../../store/endedSessions';

/** Waits for a request, and for ever once the client has left the screen or was signed out. */
export function useWhileHere() {
  const isHere = useRef(true);
  isHere.current = useIsFocused();
  useEffect(
    () => () => {
      isHere.current = false;
    },
    [],
  );

  return useCallback(
    <Reply>(request: Promise<Reply>) =>
      withinSession(
        new Promise<Reply>((resolve, reject) => {
          request.then(
            (reply) => isHere.current && resolve(reply),
            (failure) => isHere.current && reject(failure),
          );
        }),
      ),
    [],
  );
}
