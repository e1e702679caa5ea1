import { createContext, useContext } from 'react';
import type { DialogContainerProps } from './DialogContainer';
import type { DialogModalProps } from './DialogModal';

export enum DialogType {
  Default = 'default',
  Container = 'container',
}

export type DialogEntry =
  | (DialogModalProps & { type: DialogType.Default })
  | (DialogContainerProps & { type: DialogType.Container });

export const isDialogModalProps = (
  entry?: DialogEntry,
): entry is DialogEntry & { type: DialogType.Default } => entry?.type === DialogType.Default;

export const isDialogContainerProps = (
  entry?: DialogEntry,
): entry is DialogEntry & { type: DialogType.Container } => entry?.type === DialogType.Container;

export type Dialogs = {
  openDialog: (props: DialogModalProps) => void;
  /** Opens a dialog around content of the caller's own. */
  onOpenDialogContainer: (props: DialogContainerProps) => void;
  closeDialog: () => void;
  closeAllDialogs: () => void;
};

const nothing = () => undefined;

export const DialogContext = createContext<Dialogs>({
  openDialog: nothing,
  onOpenDialogContainer: nothing,
  closeDialog: nothing,
  closeAllDialogs: nothing,
});

export const useDialog = () => useContext(DialogContext);

/** The middle part of every dialog's test ids. */
export const dialogBaseTestId = 'dialog';
