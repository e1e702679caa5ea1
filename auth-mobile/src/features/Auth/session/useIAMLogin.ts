import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { resetRedirectUrl } from '../store/authSlice';
import { selectUserName } from '../store/selectors';
import { useAuthDispatch } from '../store/useAuthDispatch';
import { onServiceReturn } from './deeplinkHandlers';
import { useHandleOpenUrl } from './useHandleOpenUrl';
import { useRefreshTokenTimer } from './useRefreshTokenTimer';

/** Keeps the session for as long as it is mounted: once, under the router. */
export function useIAMLogin() {
  const username = useSelector(selectUserName);
  const { initialize, verifyInBrowser } = useHandleOpenUrl(username);
  useEffect(() => onServiceReturn((url) => initialize({ url })), [initialize]);
  useRedirectUrl();
  useRefreshTokenTimer(verifyInBrowser);
}

/** An address left from before must not be loaded. */
function useRedirectUrl() {
  const dispatch = useAuthDispatch();
  useEffect(() => {
    dispatch(resetRedirectUrl());
  }, [dispatch]);
}
