export const MAX_RETIREMENT_AGE_LENGTH = 2;

export function isInputNumberValid(value: unknown) {
  if (typeof value === 'string') return value !== '' && !Number.isNaN(Number(value));
  return typeof value === 'number' && !Number.isNaN(value);
}

/** Whether nothing but zeros was given. An empty field is no zero. */
export const isInputNumberZero = (...values: unknown[]) =>
  values.length > 0 && values.every((value) => value === 0 || value === '0');
