export { OaaPrivacyPolicy } from './OaaPrivacyPolicy';
