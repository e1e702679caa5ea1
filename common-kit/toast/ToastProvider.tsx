import { Toast, type ToastProps } from '@tolvar/design-system';
import { createContext, type ReactNode, useContext, useMemo, useState } from 'react';
import { Box } from '../boxes/Box';
import { useSafeBoxInsets } from '../hooks/useSafeBoxInsets';
import { useAppTheme } from '../theme/appTheme';

type Toasts = { showToast: (props: Partial<ToastProps>) => void; hideToast: () => void };

const ToastContext = createContext<Toasts>({
  showToast: () => undefined,
  hideToast: () => undefined,
});

export const useToast = () => useContext(ToastContext);

/** One toast for the whole app. What it was once given stays until it is given anew. */
export function ToastProvider({ children }: { children?: ReactNode }) {
  const { grey } = useAppTheme().colors;
  const { bottom } = useSafeBoxInsets();
  const [held, setHeld] = useState<Partial<ToastProps>>({});
  const toasts = useMemo<Toasts>(
    () => ({
      showToast: (props) => setHeld((current) => ({ ...current, ...props, isVisible: true })),
      hideToast: () => setHeld((current) => ({ ...current, isVisible: false })),
    }),
    [],
  );
  return (
    <ToastContext.Provider value={toasts}>
      {children}
      <Box style={{ position: 'absolute', left: 0, right: 0, bottom, height: 0 }}>
        <Toast
          message=""
          autoDismiss
          showToastOnBottom
          isVisible={false}
          toastVariant="inline"
          onDismiss={toasts.hideToast}
          backgroundColor={grey.lvl7}
          textAndIconColor={grey.lvl3}
          {...held}
        />
      </Box>
    </ToastContext.Provider>
  );
}
