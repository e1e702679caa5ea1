import { useBackHandler, useScreenNavigation } from '@tolvar/common-kit';
import { useState } from 'react';

/** The way back from a screen with a form: asks before it drops what the client has changed. */
export function useDiscardConfirmationDialog({ hasChanges }: { hasChanges: boolean }) {
  const { goBack } = useScreenNavigation();
  const [showDiscardDialog, setShowDiscardDialog] = useState(false);

  const onOpenDiscardDialog = () => setShowDiscardDialog(true);
  const onCloseDiscardDialog = () => setShowDiscardDialog(false);
  function onLeave() {
    onCloseDiscardDialog();
    goBack();
  }
  useBackHandler({ handler: onOpenDiscardDialog, disabled: !hasChanges });

  return {
    showDiscardDialog,
    setShowDiscardDialog,
    onOpenDiscardDialog,
    onCloseDiscardDialog,
    onLeave,
    onBack: hasChanges ? onOpenDiscardDialog : goBack,
  };
}
