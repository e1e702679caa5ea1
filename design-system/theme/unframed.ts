/**
 * A browser gives a window's first element the focus when it opens, and would frame the whole
 * window where that element fills it.
 */
export const unframed = { outlineWidth: 0, outlineStyle: 'solid' } as const;
