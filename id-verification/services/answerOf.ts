import type { Callbacks } from './callbacks';

/** What the service was answered, as a list; nothing when that failed. */
export const answerOf = <Answer extends unknown[] = []>(
  ask: (callbacks: Callbacks<Answer>) => Promise<void>,
) =>
  new Promise<Answer | undefined>((resolve) => {
    const onError = () => resolve(undefined);
    ask({ onSuccess: (...answer) => resolve(answer), onError }).catch(onError);
  });
