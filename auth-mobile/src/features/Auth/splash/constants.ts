/** How the logo of the splash moves to its place above the sign-in form, in milliseconds. */
export const SPLASH_LOGO_ENTERING_DELAY = 200;
export const SPLASH_LOGO_ENTERING_DURATION = 600;
export const SPLASH_LOGO_ENTERING_TIME = SPLASH_LOGO_ENTERING_DELAY + SPLASH_LOGO_ENTERING_DURATION;
