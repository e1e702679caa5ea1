import type { ScrollHandlers } from '.';

export { RefreshControl } from 'react-native';

/** Properties for a scroll view that tell how it moves, and when a finger starts and ends to move it. */
export const useScrollEnds = ({ onScroll, onDragStart, onDragEnd }: ScrollHandlers) => ({
  onScroll,
  onScrollBeginDrag: onDragStart,
  onScrollEndDrag: onDragEnd,
  scrollEventThrottle: 16,
});
