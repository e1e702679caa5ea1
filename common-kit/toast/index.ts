export { ToastProvider, useToast } from './ToastProvider';
export { useCopyToClipboard } from './useCopyToClipboard';
