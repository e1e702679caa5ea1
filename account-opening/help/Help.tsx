import {
  BottomSheetModalProvider,
  Box,
  formatPhoneNumber,
  ModalHeader,
  ModalScrollScreen,
  TouchableBox,
  TypographyBox,
} from '@tolvar/common-kit';
import { Divider, Icon } from '@tolvar/design-system';
import type { ReactNode } from 'react';
import {
  CallOperationHoursBanner,
  OaaContactCenter,
  TextOperationHoursBanner,
} from '../contact-centre';
import { LOCALES } from '../locales/keys';
import { investingOaaConfig } from '../model';
import { useHelp } from './useHelp';

const baseLocale = LOCALES.modals.help;

export const HELP_ID = {
  MODAL: 'oaa-help-modal-modal',
  CALL_OPTION_BUTTON: 'oaa-help-modal-call-option-button',
  TEXT_OPTION_BUTTON: 'oaa-help-modal-text-option-button',
  CHAT_OPTION_BUTTON: 'oaa-help-modal-chat-option-button',
  HELP_OPTION_BUTTON: 'oaa-help-modal-help-option_button',
} as const;

/** The ways to reach the firm. */
export function Help() {
  const { t, colors, onCall, onText, onHelp, onChat, closeModal, contactCenterRef } = useHelp();
  const small = { variant: 'BodyS', color: colors.grey.lvl6 } as const;
  return (
    // A phone's own modal would cover a sheet of the app's layer.
    <BottomSheetModalProvider>
      <ModalScrollScreen
        testID={HELP_ID.MODAL}
        HeaderComponent={
          <ModalHeader title={t(baseLocale.title)} onClose={closeModal} testID={HELP_ID.MODAL} />
        }
      >
        <Option
          label={t(baseLocale.options.call.label)}
          onPress={onCall}
          testID={HELP_ID.CALL_OPTION_BUTTON}
        >
          <TypographyBox {...small}>
            {formatPhoneNumber(investingOaaConfig.newAccountPhoneNumber, 'dashed')}
          </TypographyBox>
          <CallOperationHoursBanner {...small} />
        </Option>
        <Option
          label={t(baseLocale.options.text.label)}
          onPress={onText}
          testID={HELP_ID.TEXT_OPTION_BUTTON}
        >
          <TypographyBox {...small}>
            {formatPhoneNumber(investingOaaConfig.newAccountTextPhoneNumber, 'dashed')}
          </TypographyBox>
          <TextOperationHoursBanner {...small} />
        </Option>
        <Option
          label={t(baseLocale.options.help.label)}
          onPress={onHelp}
          testID={HELP_ID.HELP_OPTION_BUTTON}
          isLink
        >
          <TypographyBox {...small}>{t(baseLocale.options.help.description)}</TypographyBox>
        </Option>
        <Option
          label={t(baseLocale.options.chat.label)}
          onPress={onChat}
          testID={HELP_ID.CHAT_OPTION_BUTTON}
          isLink
        >
          <TypographyBox {...small}>{t(baseLocale.options.chat.description)}</TypographyBox>
        </Option>
      </ModalScrollScreen>
      <OaaContactCenter ref={contactCenterRef} />
    </BottomSheetModalProvider>
  );
}

type OptionProps = {
  label: string;
  /** What stands under the label. */
  children: ReactNode;
  onPress: () => void;
  /** Opens a page. */
  isLink?: boolean;
  testID: string;
};

const Option = ({ label, children, onPress, isLink = false, testID }: OptionProps) => (
  <>
    <TouchableBox
      accessibilityRole={isLink ? 'link' : 'button'}
      flexDirection="row"
      alignItems="center"
      gap={16}
      py={16}
      onPress={onPress}
      testID={testID}
    >
      <Box flex={1}>
        <TypographyBox>{label}</TypographyBox>
        {children}
      </Box>
      {isLink && <Icon name="launch" size={20} />}
    </TouchableBox>
    <Divider variant="NormalLine" />
  </>
);
