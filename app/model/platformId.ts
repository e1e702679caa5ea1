/** By which the notification service knows this app. */
export const TOLVARMOBILE_PLATFORM_ID = 18;
