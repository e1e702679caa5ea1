import { useInAppBrowserV2 } from '@tolvar/common-kit';
import { MOVE_MONEY_LEVEL_GA_PARAMS } from './screenNames';

export function useOutboundLink() {
  const browser = useInAppBrowserV2();
  return {
    openInAppBrowser: (url: string, linkText: string, onResult?: (result: unknown) => void) =>
      browser.openInAppBrowser(url, onResult, {
        analyticParams: { category: MOVE_MONEY_LEVEL_GA_PARAMS.category, link_text: linkText },
      }),
  };
}
