import { useInAppBrowserV2 } from '@tolvar/common-kit';
import { useOaaApplicationContext } from '../application/context';
import { Category } from './parameters';

export function useOutboundLink() {
  const { selectedProductType } = useOaaApplicationContext();
  const browser = useInAppBrowserV2();
  return {
    openInAppBrowser: (url: string, linkText: string, onResult?: (result: unknown) => void) =>
      browser.openInAppBrowser(url, onResult, {
        analyticParams: {
          category: Category.OAA,
          link_text: linkText,
          subcategory: selectedProductType?.toLowerCase() ?? '',
        },
      }),
  };
}
