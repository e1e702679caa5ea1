export { engineProfileLocales } from './locales/engineProfile';
export { ProfileRoute } from './model/routes';
export { AnnualReviewState } from './review/annualReviewState';
export { ProfileStatus } from './review/ProfileStatus';
export { useAnnualReviewNavigation } from './review/useAnnualReviewNavigation';
