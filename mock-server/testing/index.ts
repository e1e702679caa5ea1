export { createWorld, type World } from '../world/world.ts';
export { serve, takeTimeOf } from './serve.ts';
