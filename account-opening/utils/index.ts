export { getOS } from './getOS';
export { fixedMultiplePeriods, normalizeLeadingZeros } from './texts';
export { useActionSheet } from './useActionSheet';
