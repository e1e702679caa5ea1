import { space } from '@tolvar/common-kit';
import { IS_ANDROID } from '@tolvar/platform/os';

export const bubbleMargin = space[8];
export const compensateBubbleMargin = -bubbleMargin;
export const bubblePadding = space[16];
export const compensateBubblePadding = -bubblePadding;
export const bubbleTopMargin = 0;
export const bubbleBottomMargin = space[24];
export const bubbleBorderRadius = 24;
/** Brings titles in line with the content of the bubbles. */
export const bubbleHeaderMargin = bubbleMargin + bubblePadding;

/** Android leaves a hairline between two rows of one bubble unless they overlap. */
export const androidGapFix = IS_ANDROID ? { pt: 1, mt: -1 } : {};
