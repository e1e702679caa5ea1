export { createQueue, useSingleRun } from './queue';
