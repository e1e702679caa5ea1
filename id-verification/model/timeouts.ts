/** In milliseconds. */
export const SECOND = 1000;

/** How long the client reads that a picture was taken. */
export const CAPTURE_SUCCESS_MESSAGE_TIMEOUT = 3 * SECOND;

/** How long a screen that was left stays as it was: it's in sight until the next one covers it. */
export const RESET_TIMEOUT = 400;
