export { BottomSheetModal, BottomSheetView } from '@gorhom/bottom-sheet';
export {
  BOTTOM_SHEET_CONFIG,
  BottomSheet,
  BottomSheetList,
  BottomSheetListVisibility,
  type BottomSheetProps,
  BottomSheetVisibility,
  createBottomSheetVisibilityComponent,
  INTERACTION_DEADLINE,
} from './BottomSheet';
export {
  BOTTOM_SHEET_ID,
  BottomSheetBackdrop,
  BottomSheetBackdropComponent,
  BottomSheetBackground,
  BottomSheetHandle,
} from './BottomSheetParts';
export { createSheetContainer } from './createSheetContainer';
export { InfoSheet, type InfoSheetProps } from './InfoSheet';
export { BottomSheetModalProvider, SheetHost } from './SheetHost';
export { type BottomSheetRef, useBaseBottomSheet, useBottomSheet } from './useBaseBottomSheet';
export { useBottomSheetUI } from './useBottomSheetUI';
