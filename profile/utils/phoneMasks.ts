import type { Mask } from '@tolvar/design-system';

const digits = (count: number): Mask => Array.from({ length: count }, () => /\d/);

export const NO_MASK: Mask = digits(18);

export const CANADIAN_MASK: Mask = ['(', ...digits(3), ') ', ...digits(3), '-', ...digits(4)];

/** With room for an extension. */
export const PHONE_FORMAT_MASK: Mask = [
  '(',
  ...digits(3),
  ')',
  ' ',
  ...digits(3),
  '-',
  ...digits(9),
];
