import { ProfileRoute } from '../model/routes';
import { toScreen } from '../model/toScreen';

/** The first is where the client begins. */
export const screens = [
  toScreen(
    ProfileRoute.Profile,
    async () => (await import('../overview/ProfileScreen')).ProfileScreen,
  ),
  toScreen(
    ProfileRoute.AnnualReview,
    async () => (await import('../review/wizard/AnnualReviewScreen')).AnnualReviewScreen,
  ),
];
