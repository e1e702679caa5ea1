export { createWorld, type World } from '../world/world.ts';
export { type Asked, serve, takeTimeOf } from './serve.ts';
