/** The spacing scale, in points. */
export const space = {
  0: 0,
  2: 2,
  4: 4,
  8: 8,
  12: 12,
  14: 14,
  16: 16,
  20: 20,
  24: 24,
  28: 28,
  32: 32,
  36: 36,
  40: 40,
  44: 44,
  48: 48,
  56: 56,
  80: 80,
} as const;

export const SCROLL_EVENT_THROTTLE = 16;

/** For screens that need fewer events. */
export const SCROLL_EVENT_THROTTLE_SLOW = 100;

export const currencyCode = { CAD: 'CAD', USD: 'USD' } as const;
