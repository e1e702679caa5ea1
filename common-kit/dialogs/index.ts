export {
  DIALOG_PADDING_HORIZONTAL,
  DialogContainer,
  type DialogContainerProps,
  DialogFooter,
  DialogHeader,
} from './DialogContainer';
export { type DialogButton, DialogModal, type DialogModalProps } from './DialogModal';
export { DialogProvider, useDialog } from './DialogProvider';
export { prompt } from './prompt';
