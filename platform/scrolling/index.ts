import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

type Handler = (event: NativeSyntheticEvent<NativeScrollEvent>) => void;

export type ScrollHandlers = { onScroll?: Handler; onDragStart?: Handler; onDragEnd?: Handler };

export { RefreshControl, useScrollEnds } from './scrolling';
