import type { BottomSheetModal, BottomSheetScrollViewMethods } from '@gorhom/bottom-sheet';
import { type Ref, useImperativeHandle, useRef } from 'react';
import { useWindowDimensions } from 'react-native';
import { type SharedValue, useAnimatedReaction, useSharedValue } from 'react-native-reanimated';
import { closeSheet, registerOpenSheet } from './openSheets';

export type BottomSheetHandle = { open: () => void; close: () => Promise<void> };

export type BaseBottomSheetOptions = {
  name?: string;
  onOpened?: () => void;
  /** Called however the sheet was closed. */
  onClosed?: () => void;
  enablePanDownToClose?: boolean;
  /** Kept at the height that the sheet covers. */
  animatedHeight?: SharedValue<number>;
};

/** Closes a sheet by its name, or without one the sheet that was opened last. */
export const useBottomSheet = (name?: string) => ({ onClose: () => closeSheet(name) });

/** Opens and closes a sheet of the engine, and tells when it has done so. */
export function useBaseBottomSheet(
  { name, onOpened, onClosed, enablePanDownToClose = true, ...options }: BaseBottomSheetOptions,
  ref?: Ref<BottomSheetHandle>,
) {
  const modal = useRef<BottomSheetModal>(null);
  const scrollRef = useRef<BottomSheetScrollViewMethods>(null);
  const unregister = useRef<() => void>(undefined);
  const waiting = useRef<(() => void)[]>([]);
  const hasOpened = useRef(false);
  const windowHeight = useWindowDimensions().height;
  const animatedPosition = useSharedValue(windowHeight);
  const ownHeight = useSharedValue(0);
  const animatedHeight = options.animatedHeight ?? ownHeight;

  useAnimatedReaction(
    () => Math.max(0, windowHeight - animatedPosition.value),
    (height) => {
      animatedHeight.value = height;
    },
    [windowHeight],
  );

  const onClose = () =>
    new Promise<void>((resolve) => {
      if (!unregister.current) return resolve();
      waiting.current.push(resolve);
      modal.current?.dismiss();
    });
  const onOpen = () => {
    if (unregister.current) return;
    unregister.current = registerOpenSheet({ name, close: onClose });
    modal.current?.present();
  };
  useImperativeHandle(ref, () => ({ open: onOpen, close: onClose }));

  const engineProps = {
    ref: modal,
    animatedPosition,
    enablePanDownToClose,
    onChange(index: number) {
      if (index < 0 || hasOpened.current) return;
      hasOpened.current = true;
      onOpened?.();
    },
    onDismiss() {
      unregister.current?.();
      unregister.current = undefined;
      hasOpened.current = false;
      onClosed?.();
      for (const resolve of waiting.current.splice(0)) resolve();
    },
  };
  return [engineProps, { onOpen, onClose, animatedHeight }, scrollRef] as const;
}
