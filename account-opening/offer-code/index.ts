export { OfferCodeScreen } from './OfferCodeScreen';
