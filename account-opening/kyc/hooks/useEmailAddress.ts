import { type EmailVerification, useKycProfileContext } from '../context';

/** The e-mail address that is being verified. */
export function useEmailAddress() {
  const { emailVerification, setEmailVerification } = useKycProfileContext();
  const { email, profileEmail } = emailVerification ?? {};
  return {
    email: email ?? profileEmail?.email ?? '',
    isEmailVerified: profileEmail?.isVerified === true,
    onChangeEmail: (typed: string) => setEmailVerification((held) => ({ ...held, email: typed })),
    onChangeProfileEmail: (stored: EmailVerification['profileEmail']) =>
      setEmailVerification((held) => ({ ...held, profileEmail: stored })),
  };
}
