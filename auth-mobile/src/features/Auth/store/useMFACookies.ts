import { getCookies } from '@tolvar/platform/cookies';
import { useCallback, useContext } from 'react';
import { useStore } from 'react-redux';
import { AppConfigsContext } from '../config/appConfigs';
import { setMFACookies } from './authPersistSlice';
import type { AuthRootState } from './authState';
import { selectMFACookies } from './selectors';

export function useMFACookies() {
  const { authBaseUrl } = useContext(AppConfigsContext);
  const store = useStore<AuthRootState>();

  const fetchMFACookies = useCallback(async () => {
    const saved = selectMFACookies(store.getState());
    if (saved) return saved;

    const jar = await getCookies(authBaseUrl);
    const cookies = Object.values(jar).reduce(
      (text, { name, value }) => `${name}=${value}; ${text}`,
      '',
    );
    store.dispatch(setMFACookies(cookies));
    return cookies;
  }, [authBaseUrl, store]);

  return { fetchMFACookies };
}
