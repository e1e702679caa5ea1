import { useInAppBrowser } from '@tolvar/common-kit';

/** Links lead out of the app, so that the agreement stays in sight. */
export function useAgreements(agreementUrl: string) {
  const { promptInAppBrowser } = useInAppBrowser();
  return {
    onOpenLink({ url = '' }: { url?: string }) {
      if (url === agreementUrl || !/^(https|mailto):/.test(url)) return true;
      promptInAppBrowser(url, true, true);
      return false;
    },
  };
}
