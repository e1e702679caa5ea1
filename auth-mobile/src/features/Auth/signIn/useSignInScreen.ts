import { useAppTheme, useConstCallback } from '@tolvar/common-kit';
import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { GAScreenNames, loginCategoryGAParams } from '../analytics';
import { useAuthMobileAnalytics } from '../analytics/useAuthMobileAnalytics';
import { ParentScreen } from '../biometric/errorRules';
import { useBiometricAuth } from '../biometric/useBiometricAuth';
import { useHandleError } from '../biometric/useHandleError';
import { useAuthContext } from '../session/useAuthContext';
import { setCurrentUser } from '../store/authSlice';
import { selectSignInScreenState } from '../store/selectors';
import { useAuthDispatch } from '../store/useAuthDispatch';
import { SignInType, type SubmitSignIn } from './credentials';

export function useSignInScreen() {
  const { dark, colors } = useAppTheme();
  const dispatch = useAuthDispatch();
  const auth = useAuthContext();
  const biometrics = useBiometricAuth();
  const { handleError } = useHandleError(
    ParentScreen.SingIn,
    auth.setForceUseCredentials,
    biometrics.resetBiometryAndFlow,
  );

  const onUserSignIn = useConstCallback<Parameters<SubmitSignIn>, ReturnType<SubmitSignIn>>(
    async (credentials, signInType, onStarted, onAlertClosed) => {
      if (credentials.username) dispatch(setCurrentUser(credentials.username));

      if (!biometrics.isEnrolled || signInType !== SignInType.BIOMETRIC) {
        await auth.signIn(credentials);
        onStarted?.();
        return;
      }
      const result = await biometrics.authenticate();
      if (result.errorCode) {
        handleError(result.errorCode, onAlertClosed, result.errorData);
      } else if (result.accessToken) {
        const { accessToken, loginStatus, enableTrustedDevice } = result;
        await auth.signIn(credentials, accessToken, loginStatus, enableTrustedDevice);
        onStarted?.();
      }
    },
  );

  return {
    dark,
    colors,
    forceUseCredentials: auth.forceUseCredentials,
    isLoading:
      auth.isSignInLoading ||
      biometrics.isLoading ||
      (auth.isAuthenticated && !auth.isAuthFlowDone),
    onUserSignIn,
    signInScreenState: useSelector(selectSignInScreenState),
    biometricType: biometrics.biometricType,
    isEnrolled: biometrics.isEnrolled,
  };
}

export function useSignInScreenTracking() {
  const { onLogScreenView } = useAuthMobileAnalytics();
  // biome-ignore lint/correctness/useExhaustiveDependencies: one view for each time it opens.
  useEffect(() => onLogScreenView(GAScreenNames.Login, loginCategoryGAParams), []);
}
