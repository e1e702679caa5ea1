export {
  BOTTOM_SHEET_CONFIG,
  BottomSheet,
  BottomSheetList,
  type BottomSheetListProps,
  BottomSheetListVisibility,
  type BottomSheetProps,
  BottomSheetVisibility,
} from './BottomSheet';
export {
  BOTTOM_SHEET_ID,
  BottomSheetBackdrop,
  BottomSheetBackground,
  BottomSheetHandle,
  type BottomSheetHeaderProps,
  useBottomSheetUI,
} from './BottomSheetParts';
export {
  type BottomSheetHandle as BottomSheetRef,
  useBaseBottomSheet,
  useBottomSheet,
} from './useBaseBottomSheet';
