import { getStartAddress, onAddress } from '@tolvar/platform/opened-links';
import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { resetRedirectUrl } from '../store/authSlice';
import { selectUserName } from '../store/selectors';
import { useAuthDispatch } from '../store/useAuthDispatch';
import { useHandleOpenUrl } from './useHandleOpenUrl';
import { useRefreshTokenTimer } from './useRefreshTokenTimer';

/** Keeps the session for as long as it is mounted: once, under the router. */
export function useIAMLogin() {
  const username = useSelector(selectUserName);
  const { initialize, verifyInBrowser } = useHandleOpenUrl(username);
  useDeepLinking(initialize);
  useRedirectUrl();
  useRefreshTokenTimer(verifyInBrowser);
}

let isStartAddressHandled = false;

function useDeepLinking(onUrl: (event: { url: string }) => void) {
  useEffect(() => onAddress((url) => onUrl({ url })), [onUrl]);

  useEffect(() => {
    if (isStartAddressHandled) return;
    isStartAddressHandled = true;
    getStartAddress().then((url) => url && onUrl({ url }));
  }, [onUrl]);
}

/** An address left from before must not be loaded. */
function useRedirectUrl() {
  const dispatch = useAuthDispatch();
  useEffect(() => {
    dispatch(resetRedirectUrl());
  }, [dispatch]);
}
