export { getOS } from './getOS';
export { fixedMultiplePeriods, normalizeLeadingZeros } from './texts';
export { toInstant } from './toInstant';
