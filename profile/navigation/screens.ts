import type { toScreen } from '../model/toScreen';

/** The first is where the client begins. */
export const screens: ReturnType<typeof toScreen>[] = [];
