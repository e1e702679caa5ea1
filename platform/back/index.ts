export { onBack } from './back';
