import type { ThunkDispatch, UnknownAction } from '@reduxjs/toolkit';
import { useDispatch } from 'react-redux';
import type { AuthRootState } from './authState';

export const useAuthDispatch =
  useDispatch.withTypes<ThunkDispatch<AuthRootState, unknown, UnknownAction>>();
