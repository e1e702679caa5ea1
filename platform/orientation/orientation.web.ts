/** A browser window has the shape that its client gives it. */
export function lockToPortrait() {}
export async function unlockOrientation() {}
