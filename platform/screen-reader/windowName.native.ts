/** A phone reads the title of what has opened first. */
export const useWindowName = (_: () => unknown) => {};
