import { IS_ANDROID } from '@tolvar/platform/os';

export const HOME_ID = 'home-screen';

/** The home's header lies over its content, which leaves this much room for it. */
export const NAV_HEADER_HEIGHT = IS_ANDROID ? 72 : 64;
