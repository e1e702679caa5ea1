import { openOutside } from '../openers';
import type { StoreIds } from '.';

export const openInStore = ({ googlePackageName }: StoreIds) =>
  openOutside(
    `https://play.google.com/store/apps/details?id=${encodeURIComponent(googlePackageName)}`,
  );
