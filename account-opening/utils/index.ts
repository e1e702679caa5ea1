export { getOS } from './getOS';
export { everybody, getNextStep, getSteps, type Step } from './steps';
export { fixedMultiplePeriods, normalizeLeadingZeros } from './texts';
export { toInstant } from './toInstant';
