import { Typography } from '@tolvar/design-system';
import { useEmailAddress } from '../../hooks/useEmailAddress';
import { LOCALES, SCREENS, t } from '../../locales/keys';
import { EmailAddressInput } from '../../sections/personal/email/EmailAddressInput';
import { DiscardConfirmationDialog } from '../frame/DiscardConfirmationDialog';
import { FormScreen } from '../frame/FormScreen';

const TEXTS = SCREENS.personal.email;

/** Takes a new address, to which the firm then sends a code. */
export function EmailAddressScreen() {
  const contact = useEmailAddress();
  return (
    <>
      <FormScreen
        title={t(TEXTS.headerTitle)}
        headerId="email-address-screen"
        onBack={contact.onBack}
        buttonTitle={t(TEXTS.button)}
        loadingLabel={t(LOCALES.sending)}
        isLoading={contact.isSending}
        buttonId="next-button"
        onPress={contact.onSubmit}
      >
        <Typography style={{ marginBottom: 18 }}>{t(TEXTS.message)}</Typography>
        <Typography variant="BodyS">{t(TEXTS.currentLabel)}</Typography>
        <Typography variant="Cta1" style={{ marginTop: 8, marginBottom: 24 }}>
          {contact.profileEmail}
        </Typography>
        <EmailAddressInput
          ref={contact.emailInputRef}
          onChange={contact.onChange}
          showSameEmailError={contact.emailIsEqual}
          testID="email-address-screen-input"
        />
      </FormScreen>
      <DiscardConfirmationDialog
        show={contact.showDiscardDialog}
        onLeave={contact.onLeave}
        onClose={contact.onCloseDiscardDialog}
      />
    </>
  );
}
