export const SESSION_COOKIE = 'identity_session';
export const TRUSTED_COOKIE = 'DeviceIdTrusted';

/** Other programs on localhost have cookies too, which are none of the firm's business. */
export const isFirmsCookie = (name: string) =>
  name === SESSION_COOKIE || name === TRUSTED_COOKIE || /^_dm\w*$/.test(name);
