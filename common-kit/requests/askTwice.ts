import { isCancel } from 'axios';

const PAUSE = 3000;

/** For what the app asks for by itself: nobody would know that there is anything to try again. */
export async function askTwice<Reply>(ask: () => Promise<Reply>) {
  try {
    return await ask();
  } catch (error) {
    if (isCancel(error)) throw error;
    await new Promise((resolve) => setTimeout(resolve, PAUSE));
    return ask();
  }
}
