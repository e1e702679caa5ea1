const MOST_RETRIES = 3;

export const wait = (milliseconds: number) =>
  new Promise<void>((resolve) => setTimeout(resolve, milliseconds));

type Options = {
  pause?: () => Promise<void>;
  /** Once the client has left, nothing is tried again. */
  isHere: () => boolean;
};

/** Gives the first result, or nothing when four tries in a row had none. */
export async function retry<Result>(
  attempt: () => Promise<Result | undefined>,
  { pause, isHere }: Options,
) {
  for (let retries = 0; ; retries += 1) {
    const result = await attempt();
    if (result !== undefined || retries === MOST_RETRIES) return result;
    await pause?.();
    if (!isHere()) return undefined;
  }
}
