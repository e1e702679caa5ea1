export type Callbacks<Result extends unknown[] = []> = {
  onSuccess: (...result: Result) => unknown;
  onError: () => unknown;
};

/** Tells how the request went, once. What the caller makes of it is no part of the request. */
export async function tellOutcome(request: () => Promise<unknown>, callbacks: Callbacks) {
  const isDone = await request().then(
    () => true,
    () => false,
  );
  await (isDone ? callbacks.onSuccess() : callbacks.onError());
}
