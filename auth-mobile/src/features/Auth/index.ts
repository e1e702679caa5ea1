import { Router } from './router/Router';
import { authPersist } from './store/authPersistSlice';
import { auth } from './store/authSlice';

export const Auth = { Router, reducers: { auth, authPersist } };
