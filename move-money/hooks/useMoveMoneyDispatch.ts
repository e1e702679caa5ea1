import type { ThunkDispatch, UnknownAction } from '@reduxjs/toolkit';
import { useDispatch } from 'react-redux';
import type { RootState } from '../store/selectors';

/** For requests whose outcome the store keeps. */
export const useMoveMoneyDispatch =
  useDispatch.withTypes<ThunkDispatch<RootState, unknown, UnknownAction>>();
