import { combineReducers, configureStore } from '@reduxjs/toolkit';
import { authPersist } from '../store/authPersistSlice';
import { auth } from '../store/authSlice';

export const createTestStore = () =>
  configureStore({
    reducer: combineReducers({ auth, authPersist }),
    middleware: (getDefault) => getDefault({ serializableCheck: false }),
  });

/** Lets replies arrive and what waits for them run. */
export const settle = () => new Promise((resolve) => setTimeout(resolve, 5));
