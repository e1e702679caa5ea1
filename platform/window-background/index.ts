export { setAppBackground } from './windowBackground';
