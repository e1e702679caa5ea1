import type { TextKey } from '@tolvar/common-kit/translation';

/** The key of a text about a count. A fraction of one is plural, and so is an unknown count. */
export const getPluralizedPath = (
  count: number | undefined,
  { single, plural }: { single: TextKey; plural: TextKey },
) => (count === 1 ? single : plural);
