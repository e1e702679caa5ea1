const isDefinedObject = (value: unknown): value is object =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

const hasDefinedNumberValue = (value: unknown): value is number =>
  typeof value === 'number' && !Number.isNaN(value);

function isIdenticalValue(a: unknown, b: unknown): boolean {
  if (Object.is(a, b) || (a == null && b == null)) return true;
  if (typeof a !== 'object' || typeof b !== 'object' || a === null || b === null) return false;
  const ofB = new Map<string, unknown>(Object.entries(b));
  const entries = Object.entries(a);
  return (
    entries.length === ofB.size &&
    entries.every(([key, value]) => isIdenticalValue(value, ofB.get(key)))
  );
}

export const ValueHelper = {
  isArray: (value: unknown): value is unknown[] => Array.isArray(value),
  hasDefinedValue: <T>(value: T): value is NonNullable<T> => value !== undefined && value !== null,
  hasDefinedNumberValue,
  hasDefinedNumberValueStrict: hasDefinedNumberValue,
  isNumber: (value: unknown): value is number => typeof value === 'number',
  isNumberFinite: (value: unknown): value is number => Number.isFinite(value),
  isPositiveIntegerNumber: (value: unknown): value is number =>
    Number.isInteger(value) && Number(value) > 0,
  isDefinedObject,
  isDefinedNonEmptyObject: (value: unknown): value is object =>
    isDefinedObject(value) && Object.keys(value).length > 0,
  isEmptyObject: (value: unknown) => isDefinedObject(value) && Object.keys(value).length === 0,
  /** Compares contents; absent and null are the same. */
  isIdenticalValue,
  isIdenticalValueStrict: (a: unknown, b: unknown) => a === b,
};
