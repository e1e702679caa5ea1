import { Button, Icon, MessageBox } from '@tolvar/design-system';
import { Box } from '../boxes/Box';
import { TouchableBox } from '../boxes/TouchableBox';
import { TypographyBox } from '../boxes/TypographyBox';
import { formatPhoneNumber } from '../format';
import { useSafeBoxInsets } from '../hooks';
import { useAppTheme } from '../theme/appTheme';
import { type TextKey, t } from '../translation';
import { CONTACT_CENTER_ID, ContactCenterVariant, type ContactCentreSettings } from './constants';
import { OperationHours } from './OperationHours';

type SettingsProps = { settings: ContactCentreSettings };
type ContentProps = SettingsProps & { variant: ContactCenterVariant; onClose: () => void };

export function ContactCentreContent({ settings, variant, onClose }: ContentProps) {
  const { bottom } = useSafeBoxInsets(24);
  const isOpen = variant === ContactCenterVariant.Text;

  return (
    <Box px={24} pb={bottom}>
      {isOpen ? (
        <TextUsSection settings={settings} />
      ) : (
        <AlternativeContactSection settings={settings} />
      )}
      <Box mt={24} mb={32} testID={CONTACT_CENTER_ID.WORKING_HOURS_SECTION_CONTAINER}>
        <MessageBox type="default">
          <Box gap={4} testID={CONTACT_CENTER_ID.WORKING_HOURS_SECTION_CONTENT_CONTAINER}>
            <TypographyBox
              variant={isOpen ? 'Cta1' : 'Cta2'}
              testID={CONTACT_CENTER_ID.WORKING_HOURS_SECTION_TITLE}
            >
              {t(settings.texts.operationHoursTitle[variant])}
            </TypographyBox>
            <OperationHours
              settings={settings}
              channel={variant === ContactCenterVariant.UnavailableCall ? 'call' : 'sms'}
              variant={isOpen ? 'BodyM' : 'BodyS'}
            />
          </Box>
        </MessageBox>
      </Box>
      <Box testID={CONTACT_CENTER_ID.DRAWER_FOOTER_CONTAINER}>
        <Button
          title={isOpen ? t(settings.texts.textCta) : settings.ok}
          onPress={isOpen ? settings.onText : onClose}
          testID={CONTACT_CENTER_ID.DRAWER_FOOTER_BUTTON}
        />
      </Box>
    </Box>
  );
}

function TextUsSection({ settings }: SettingsProps) {
  const { colors } = useAppTheme();
  return (
    <Box testID={CONTACT_CENTER_ID.TEXT_US_SECTION_CONTAINER}>
      <TypographyBox variant="Cta1" testID={CONTACT_CENTER_ID.TEXT_US_SECTION_TITLE}>
        {t(settings.texts.withinCanada.title)}
      </TypographyBox>
      <TouchableBox
        accessibilityRole="link"
        flexDirection="row"
        alignItems="center"
        gap={8}
        py={12}
        onPress={settings.onText}
        testID={CONTACT_CENTER_ID.TEXT_US_SECTION_BUTTON}
      >
        <Icon name="cellphone" size={18} fill={colors.link} />
        <TypographyBox color={colors.link} testID={CONTACT_CENTER_ID.TEXT_US_SECTION_LINK}>
          {formatPhoneNumber(settings.textNumber, 'dashed')}
        </TypographyBox>
      </TouchableBox>
    </Box>
  );
}

function AlternativeContactSection({ settings }: SettingsProps) {
  const { sendEmail, sendEmailDescription } = settings.texts.alternativeContact;
  return (
    <Box testID={CONTACT_CENTER_ID.ALTERNATIVE_CONTACT_SECTION_CONTAINER}>
      <ContactRow
        title={sendEmail}
        description={sendEmailDescription}
        testID={CONTACT_CENTER_ID.ALTERNATIVE_CONTACT_SECTION_EMAIL_BUTTON}
        onPress={settings.onLaunchEmailCenter}
      />
      <ContactRow
        {...settings.helpCentre}
        testID={CONTACT_CENTER_ID.ALTERNATIVE_CONTACT_SECTION_HELP_CENTER_BUTTON}
        onPress={settings.onLaunchHelpCenter}
      />
    </Box>
  );
}

type ContactRowProps = {
  title: TextKey;
  description: TextKey;
  onPress: () => void;
  testID: string;
};

function ContactRow({ title, description, onPress, testID }: ContactRowProps) {
  const { colors } = useAppTheme();
  return (
    <TouchableBox
      accessibilityRole="link"
      flexDirection="row"
      alignItems="center"
      gap={16}
      py={12}
      onPress={onPress}
      testID={testID}
    >
      <Box flex={1}>
        <TypographyBox testID={`${testID}-label`}>{t(title)}</TypographyBox>
        <TypographyBox variant="Note" color={colors.grey.lvl6} testID={`${testID}-description`}>
          {t(description)}
        </TypographyBox>
      </Box>
      <Icon name="launch" size={20} testID={`${testID}-icon`} />
    </TouchableBox>
  );
}
