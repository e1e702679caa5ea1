import { copyText } from '@tolvar/platform/clipboard';
import { useMount } from '../hooks/useMount';
import { useAppTheme } from '../theme/appTheme';
import { useToast } from './ToastProvider';

/** Copies a text and tells the client so, as long as they stay on the screen. */
export function useCopyToClipboard(message: string) {
  const { grey } = useAppTheme().colors;
  const { showToast, hideToast } = useToast();
  useMount(() => hideToast);
  return {
    onCopyToClipboard: async (text: string) => {
      await copyText(text);
      showToast({
        iconName: 'check',
        message,
        backgroundColor: grey.lvl7,
        textAndIconColor: grey.lvl3,
      });
    },
  };
}
