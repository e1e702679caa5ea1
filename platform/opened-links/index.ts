export { getUrlParams, parseAddress } from './address';
export { getStartAddress, onAddress } from './openedLinks';
