export { IdVerificationProvider } from './IdVerificationProvider';
export { IdVerificationStack } from './IdVerificationStack';
export { idVerificationLocales } from './locales';
