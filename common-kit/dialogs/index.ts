export {
  DIALOG_PADDING_HORIZONTAL,
  DialogContainer,
  DialogFooter,
  DialogHeader,
} from './DialogContainer';
export { DialogModal, type DialogModalProps } from './DialogModal';
export { DialogProvider } from './DialogProvider';
export {
  DialogType,
  dialogBaseTestId,
  isDialogContainerProps,
  isDialogModalProps,
  useDialog,
} from './dialogStack';
export { prompt } from './prompt';
