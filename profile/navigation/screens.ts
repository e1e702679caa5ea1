import { type ScreenOf, toScreen } from '@tolvar/common-kit/screens';
import { ProfileRoute, type RouteParams } from '../model/routes';

/** The first is where the client begins. */
export const screens: ScreenOf<keyof RouteParams>[] = [
  toScreen(
    ProfileRoute.Profile,
    async () => (await import('../overview/ProfileScreen')).ProfileScreen,
  ),
  toScreen(
    ProfileRoute.AnnualReview,
    async () => (await import('../review/wizard/AnnualReviewScreen')).AnnualReviewScreen,
  ),
];
