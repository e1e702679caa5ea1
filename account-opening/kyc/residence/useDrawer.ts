import { useBottomSheet } from '@tolvar/common-kit';
import { type Ref, useImperativeHandle, useState } from 'react';

export type DrawerHandle<Content> = { open: (content: Content) => void; close: () => void };

/** A sheet that holds what it shows only while it is open. */
export function useDrawer<Content>(
  ref: Ref<DrawerHandle<Content>> | undefined,
  onOpen: (content: Content) => void,
) {
  const { onClose } = useBottomSheet();
  const [content, setContent] = useState<Content>();
  useImperativeHandle(ref, () => ({
    open(next) {
      onOpen(next);
      setContent(next);
    },
    close: () => void onClose(),
  }));
  return { content, onClose: () => void onClose(), onClosed: () => setContent(undefined) };
}
