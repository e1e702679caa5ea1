import { useIsFocused } from '@react-navigation/native';
import { useBackHandler } from '@tolvar/common-kit';
import { useEffect, useState } from 'react';
import { useSelector, useStore } from 'react-redux';
import { useAuthContext } from '../session/useAuthContext';
import { setError } from '../store/authSlice';
import type { AuthRootState } from '../store/authState';
import { selectRedirectUrl, selectSignInError } from '../store/selectors';
import { LoginIamWebView } from './LoginIamWebView';

export function SignInIamWebView() {
  const { hasMFA } = useAuthContext();
  const { showIAM } = useSignInIamWebView(hasMFA);
  return showIAM && !hasMFA ? <LoginIamWebView /> : null;
}

export function useSignInIamWebView(hasMFA: boolean) {
  const { signOut } = useAuthContext();
  const { dispatch, getState } = useStore<AuthRootState>();
  const error = useSelector(selectSignInError);
  const redirectUrl = useSelector(selectRedirectUrl);
  const [isWanted, setIsWanted] = useState(false);

  // Covered screens go on running, and a second web view would spend the one-time login token.
  const showIAM = useIsFocused() && isWanted;

  useEffect(() => {
    if (!hasMFA && redirectUrl) setIsWanted(true);
  }, [hasMFA, redirectUrl]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: only a new error hides the web view.
  useEffect(() => {
    if (!error) return;
    setIsWanted(false);
    // Without its page the sign-in can't go on, and nothing else would end its loading.
    if (showIAM && selectRedirectUrl(getState())) {
      signOut();
      dispatch(setError(error));
    }
  }, [error]);

  useBackHandler({
    disabled: !showIAM,
    handler: () => {
      signOut();
      setIsWanted(false);
    },
  });

  return { showIAM };
}
