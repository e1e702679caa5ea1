import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

type Handler = (event: NativeSyntheticEvent<NativeScrollEvent>) => void;

export type ScrollHandlers = { onScroll?: Handler; onDragStart?: Handler; onDragEnd?: Handler };

export { RefreshControl, useScrollEnds } from './scrolling';

/** Without it a browser reports the first and the last scroll alone. */
export const SCROLL_EVENT_THROTTLE = 16;
