import { crashlyticsReport, useDatadog, useScreenNavigation } from '@tolvar/common-kit';
import { useRef, useState } from 'react';
import { DatadogPersonalCustomActions } from '../model/monitoring';
import { ProfileRoute, type RouteParams } from '../model/routes';
import type { EmailAddressHandle } from '../sections/personal/email/EmailAddressInput';
import { useProfileContext } from '../services/ProfileContext';
import { ProfileState } from '../store/ProfileState';
import { useDiscardConfirmationDialog } from './useDiscardConfirmationDialog';

const TAG = '[KYC validate email API error]';

/** A change of the client's e-mail address, up to the code that confirms it. */
export function useEmailAddress(initialEmail = '') {
  const { customerProfileService } = useProfileContext();
  const { startAction, stopAction } = useDatadog();
  const { goOn } = useScreenNavigation();
  const emailInputRef = useRef<EmailAddressHandle>(null);
  const [email, setEmail] = useState(initialEmail);
  const [profileEmail] = useState(() => ProfileState.personalProfile?.profile.email ?? '');
  const [isEdited, setIsEdited] = useState(false);
  const { showDiscardDialog, onCloseDiscardDialog, onLeave, onBack } = useDiscardConfirmationDialog(
    { hasChanges: isEdited && email !== '' },
  );
  const emailIsEqual = isEdited && email === profileEmail;

  /** The client gets to the code in any case: there another one can be asked for. */
  async function sendCode(send: () => Promise<{ apiError?: boolean } | undefined>) {
    await startAction(DatadogPersonalCustomActions.PersonalEmailValidation);
    let isCodeMissing = false;
    try {
      isCodeMissing = !!(await send())?.apiError;
    } catch (error) {
      isCodeMissing = true;
      crashlyticsReport(error, TAG);
    }
    const params: RouteParams['EmailVerificationCode'] = { email, isCodeMissing };
    goOn(ProfileRoute.EmailVerificationCode, params);
    await stopAction();
  }

  return {
    emailInputRef,
    email,
    profileEmail,
    emailIsEqual,
    onChange(text: string) {
      setEmail(text);
      setIsEdited(true);
    },
    async onSubmit() {
      const validation = emailInputRef.current?.validateField();
      if (emailIsEqual || validation?.hasError) return;
      await sendCode(async () => emailInputRef.current?.submit());
    },
    validateEmail: () =>
      sendCode(async () => {
        await customerProfileService.validateEmail({ emailAddress: email });
        return undefined;
      }),
    showDiscardDialog,
    onCloseDiscardDialog,
    onLeave,
    onBack,
  };
}
