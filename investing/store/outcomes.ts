import { createAction, type PayloadAction } from '@reduxjs/toolkit';

type Meta<Argument> = { arg: Argument };
type Outcome<Payload, Argument> = PayloadAction<Payload, string, Meta<Argument>>;

/**
 * The three outcomes of an asynchronous action, by its type. Slices react to actions of features
 * that lie above them without importing those.
 */
export function outcomesOf<Payload, Argument = unknown>(type: string) {
  const outcome = <Value>(name: string) =>
    createAction(`${type}/${name}`, (payload: Value, arg: Argument) => ({
      payload,
      meta: { arg },
    }));
  return {
    pending: outcome<undefined>('pending'),
    fulfilled: outcome<Payload>('fulfilled'),
    rejected: outcome<string | undefined>('rejected'),
  } satisfies Record<string, (...parameters: never[]) => Outcome<unknown, Argument>>;
}
