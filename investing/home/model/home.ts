import { IS_ANDROID } from '@tolvar/platform/os';
import type { PinnedTabsAreaKey } from '../../account-page/tabs';

export const HOME_ID = 'home-screen';

/** The home's header lies over its content, which leaves this much room for it. */
export const NAV_HEADER_HEIGHT = IS_ANDROID ? 72 : 64;

export type HomeParams = {
  /** The account to show. */
  selectedAccountKey?: string;
  /**
   * The account that was opened a moment ago, to be shown. Its client is not asked for a signature
   * right away, nor told any news.
   */
  firstDepositAccountKey?: string;
  selectedTabKey?: PinnedTabsAreaKey;
};
