export { getOS } from './getOS';
export { useActionSheet } from './useActionSheet';
