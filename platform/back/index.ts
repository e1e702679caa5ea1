export { onBack, onUnclaimedBack } from './back';
