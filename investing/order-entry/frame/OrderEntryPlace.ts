import { createContext, useContext } from 'react';
import type { ModalRoute, RouteParams } from '../../model/routes';

/** Where the screens of one order lie among all others. */
export type OrderEntryPlace = {
  /** Closes them all, whatever has opened over them since, and only once. */
  close: () => void;
  /** False when they have been closed meanwhile; nothing opens then. */
  finish: (outcome: RouteParams[typeof ModalRoute.SuccessfulOrder]) => boolean;
};

export const OrderEntryPlaceContext = createContext<OrderEntryPlace>({
  close: () => undefined,
  finish: () => false,
});

export const useOrderEntryPlace = () => useContext(OrderEntryPlaceContext);
