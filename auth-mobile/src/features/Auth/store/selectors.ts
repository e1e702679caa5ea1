import { createSelector } from '@reduxjs/toolkit';
import type { AuthRootState } from './authState';
import { findAccount } from './savedAccounts';

export const selectIsAuthenticated = ({ auth }: AuthRootState) => Boolean(auth.token);
export const selectUserName = ({ authPersist }: AuthRootState) =>
  authPersist.username?.trim() ?? null;
export const selectIsSignedOut = ({ auth }: AuthRootState) => auth.isSignedOut;
export const selectIsPasswordChanged = ({ auth }: AuthRootState) => auth.isPasswordChanged;
export const selectIsUserJustCreated = ({ auth }: AuthRootState) => auth.isUserJustCreated;
export const selectSignInLoading = ({ auth }: AuthRootState) => Boolean(auth.isLoading);
export const selectRedirectUrl = ({ auth }: AuthRootState) => auth.redirectUrl;
export const selectLoginStatus = ({ auth }: AuthRootState) => auth.loginStatus;
export const selectEnableTrustedDevice = ({ auth }: AuthRootState) => auth.enableTrustedDevice;
export const selectAccessToken = ({ auth }: AuthRootState) => auth.token;
export const selectXAuthorizationToken = ({ auth }: AuthRootState) => auth.xAuthorizationToken;
export const selectTokenForSessionCleanUp = ({ auth }: AuthRootState) =>
  auth.tokenForSessionCleanUp;
export const selectSignInError = ({ auth }: AuthRootState) => auth.error;
export const selectTokenExpires = ({ auth }: AuthRootState) => auth.expiresIn;
export const selectTokenRefreshTime = ({ auth }: AuthRootState) => auth.refreshTime;
export const selectAccounts = createSelector(
  ({ authPersist }: AuthRootState) => authPersist.accounts,
  (accounts) => accounts.map(({ username }) => username),
);
export const selectIsAuthFlowDone = ({ authPersist }: AuthRootState) => authPersist.isAuthFlowDone;
/** Past the last step of the sign-in: the app is open. */
export const selectIsSignedIn = (state: AuthRootState) =>
  selectIsAuthenticated(state) && selectIsAuthFlowDone(state);
export const selectForceUseCredentials = ({ auth }: AuthRootState) => auth.forceUseCredentials;
export const selectAuthCookies = ({ auth }: AuthRootState) => auth.authCookies;
export const selectMFACookies = ({ authPersist }: AuthRootState, username: string) =>
  findAccount(authPersist.accounts, username)?.mfaCookies;
export const selectCurrentUsername = ({ auth }: AuthRootState) => auth.currentUserName?.trim();
export const selectMdaSigned = ({ auth }: AuthRootState) => auth.mda.mdaSigned;
export const selectMdaIsSigning = ({ auth }: AuthRootState) => auth.mda.isSigning;
export const selectMdaError = ({ auth }: AuthRootState) => auth.mda.mdaError;
export const selectGMPKey = ({ auth }: AuthRootState) => auth.gmpKey;
export const selectHasMFA = ({ auth }: AuthRootState) => auth.hasMFA;
export const selectUserProfileId = ({ auth }: AuthRootState) =>
  auth.userInfo?.userProfileId ?? null;
export const selectUserGivenName = ({ auth }: AuthRootState) => auth.userInfo?.givenName;
export const selectUserSubjectId = ({ auth }: AuthRootState) => auth.userInfo?.subjectId;
export const selectSignInScreenState = ({ auth }: AuthRootState) => auth.signInScreenState;
