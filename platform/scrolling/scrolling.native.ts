import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

export { RefreshControl } from 'react-native';

type Handler = (event: NativeSyntheticEvent<NativeScrollEvent>) => void;

/** Properties for a scroll view that tell when a finger starts and ends to move it. */
export const useScrollEnds = ({
  onDragStart,
  onDragEnd,
}: {
  onDragStart?: Handler;
  onDragEnd?: Handler;
}) => ({ onScrollBeginDrag: onDragStart, onScrollEndDrag: onDragEnd });
