import { IS_ANDROID } from '@tolvar/platform/os';
import { initialWindowMetrics } from 'react-native-safe-area-context';
import { space } from '../constants';

export const ModalSpacing = {
  content: { px: space[24] },
  footer: { py: space[16] },
} as const;

/** Android draws a modal screen up to the window's edge, under the status bar. */
export const belowStatusBar = {
  paddingTop: IS_ANDROID ? (initialWindowMetrics?.insets.top ?? 0) : 0,
};

/** From the top inset to the top of a modal screen. */
export const NAVIGATION_MODAL_TOP_OFFSET = 10;

export const NAVIGATION_HEADER_ID = {
  CONTAINER: 'header-container',
  BACK: 'header-back',
  TITLE: 'header-title',
  HEADER: 'header-header',
  CLOSE: 'header-close',
} as const;

export const MODAL_SCREEN_ID = {
  CONTENT_TITLE: 'modal-screen-content-title',
  SCROLL: 'modal-screen-scroll',
} as const;

/** Without an id of its own a component gives none to its parts. */
export const idOfPart = (testID: string | undefined, part: string) =>
  testID ? `${testID}-${part}` : undefined;
