import { PreventNavigationBackAction, SafeArea, useAppTheme } from '@tolvar/common-kit';
import { SigningPage, type SigningPageProps } from '@tolvar/common-kit/signing';

/** The provider's page as a whole screen. Only the page itself leads back. */
export const SigningFrame = (props: SigningPageProps) => (
  <PreventNavigationBackAction>
    <SafeArea bg={useAppTheme().colors.background}>
      <SigningPage {...props} />
    </SafeArea>
  </PreventNavigationBackAction>
);
