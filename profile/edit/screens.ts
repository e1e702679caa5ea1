import type { toScreen } from '../model/toScreen';

/** Those on which a value is changed. A swipe would leave them without a question. */
export const editScreens: ReturnType<typeof toScreen>[] = [];

/** Those on which a code is typed. */
export const codeScreens: ReturnType<typeof toScreen>[] = [];
