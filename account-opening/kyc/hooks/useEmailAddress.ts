import { type EmailVerification, useKycProfileContext } from '../context';

/** The e-mail address that is being verified. */
export function useEmailAddress() {
  const { emailVerification, setEmailVerification } = useKycProfileContext();
  const { email: typedEmail, profileEmail, verified } = emailVerification ?? {};
  const email = typedEmail ?? profileEmail?.email ?? '';
  return {
    email,
    isEmailVerified: profileEmail?.isVerified === true || (email !== '' && email === verified),
    onChangeEmail: (typed: string) => setEmailVerification((held) => ({ ...held, email: typed })),
    onEmailVerified: () => setEmailVerification((held) => ({ ...held, verified: email })),
    onChangeProfileEmail: (stored: EmailVerification['profileEmail']) =>
      setEmailVerification((held) => ({ ...held, profileEmail: stored })),
  };
}
