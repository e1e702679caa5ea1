import { crashlyticsReport } from '@tolvar/common-kit';
import { getCookies } from '@tolvar/platform/cookies';
import { useCallback, useContext } from 'react';
import { useStore } from 'react-redux';
import { AppConfigsContext } from '../config/appConfigs';
import { getDeviceCookies } from '../cookies/getDeviceCookies';
import { atMost } from '../session/atMost';
import { setMFACookies } from './authPersistSlice';
import type { AuthRootState } from './authState';
import { selectMFACookies } from './selectors';

/** The sign-in waits for the cookies, and can do without. */
const LONGEST_WAIT = 3000;

export function useMFACookies() {
  const { authBaseUrl } = useContext(AppConfigsContext);
  const { getState, dispatch } = useStore<AuthRootState>();

  /** The cookies by which the service knows this device: it may then skip the second step. */
  const fetchMFACookies = useCallback(async () => {
    const saved = selectMFACookies(getState());
    if (saved) return saved;

    try {
      const jar = (await atMost(LONGEST_WAIT, getCookies(authBaseUrl))) ?? {};
      const cookies = getDeviceCookies(jar).reduce(
        (text, { name, value }) => `${name}=${value}; ${text}`,
        '',
      );
      dispatch(setMFACookies(cookies));
      return cookies;
    } catch (failure) {
      crashlyticsReport(failure, '[Auth.fetchMFACookies]');
      return '';
    }
  }, [authBaseUrl, dispatch, getState]);

  return { fetchMFACookies };
}
