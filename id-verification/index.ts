export { IdVerificationProvider } from './IdVerificationProvider';
export { idVerificationLocales } from './locales';
