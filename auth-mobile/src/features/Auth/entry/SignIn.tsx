import { SignInIamWebView } from '../iamWebView/SignInIamWebView';
import { SignInScreen } from '../signIn/SignInScreen';
import { SIGN_IN_SCREEN } from './testIds';

export const SignIn = () => (
  <>
    <SignInIamWebView />
    <SignInScreen testID={SIGN_IN_SCREEN.BASE_ID} />
  </>
);
