export { onConnection } from './onConnection';
export { useNetwork } from './useNetwork';
