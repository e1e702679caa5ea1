import { createContext, useContext } from 'react';
import { useWindowDimensions } from 'react-native';

/** Lines of text and rows of a form grow no longer than this on a tablet. */
export const COLUMN_WIDTH = 560;

/** Set by what gives its content less than the whole window. */
export const ScreenWidthContext = createContext(Number.POSITIVE_INFINITY);

/** The room that a screen has from side to side. */
export function useScreenWidth() {
  const { width } = useWindowDimensions();
  return Math.min(width, useContext(ScreenWidthContext));
}

/** The room at each side of a column, for what is laid over the whole window. */
export const useColumnMargin = () => Math.max(0, (useWindowDimensions().width - COLUMN_WIDTH) / 2);

/** What is free at each side of the column that a component lies in, if it lies in one. */
export function useRoomBeside() {
  const { width } = useWindowDimensions();
  return (width - useScreenWidth()) / 2;
}
