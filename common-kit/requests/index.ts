export { askTwice } from './askTwice';
export { atMost } from './atMost';
export { type FailedOutcome, getFailedOutcome } from './outcome';
export { documentOf, listOf, maybe, money, pageOf, read } from './requests';
