export { askTwice } from './askTwice';
export { type FailedOutcome, getFailedOutcome } from './outcome';
export { documentOf, listOf, maybe, money, pageOf, read } from './requests';
