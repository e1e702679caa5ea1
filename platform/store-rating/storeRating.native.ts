import { openOutside } from '../openers';
import { IS_ANDROID } from '../os/os';
import type { StoreIds } from '.';

export const openInStore = ({ appleAppId, googlePackageName }: StoreIds) =>
  openOutside(
    IS_ANDROID
      ? `market://details?id=${encodeURIComponent(googlePackageName)}`
      : `itms-apps://apps.apple.com/app/id${encodeURIComponent(appleAppId)}?action=write-review`,
  );
