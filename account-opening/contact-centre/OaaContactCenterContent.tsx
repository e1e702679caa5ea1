import {
  Box,
  formatPhoneNumber,
  TouchableBox,
  TypographyBox,
  useAppTheme,
  useSafeBoxInsets,
} from '@tolvar/common-kit';
import { useTranslation } from '@tolvar/common-kit/translation';
import { Button, Icon, MessageBox } from '@tolvar/design-system';
import { LOCALES } from '../locales/keys';
import { investingOaaConfig } from '../model';
import {
  baseLocale,
  CONTACT_CENTER_ID,
  type ContactCenterVariant,
  OaaContactCenterVariant,
} from './constants';
import { CallOperationHoursBanner, TextOperationHoursBanner } from './OperationHoursBanner';
import { useContactCenterAction } from './useContactCenterAction';

type ContentProps = { variant: ContactCenterVariant; onClose: () => void };

export function OaaContactCenterContent(props: ContentProps) {
  const { t, bottomInset, variant, onClose } = useContactCenterContent(props);
  const { onText } = useContactCenterAction();
  const isOpen = variant === OaaContactCenterVariant.Text;
  const Hours =
    variant === OaaContactCenterVariant.UnavailableCall
      ? CallOperationHoursBanner
      : TextOperationHoursBanner;

  return (
    <Box px={24} pb={bottomInset}>
      {isOpen ? <TextUsSection /> : <AlternativeContactSection />}
      <Box my={24} testID={CONTACT_CENTER_ID.WORKING_HOURS_SECTION_CONTAINER}>
        <MessageBox type="default">
          <Box gap={4} testID={CONTACT_CENTER_ID.WORKING_HOURS_SECTION_CONTENT_CONTAINER}>
            <TypographyBox
              variant={isOpen ? 'Cta1' : 'Cta2'}
              testID={CONTACT_CENTER_ID.WORKING_HOURS_SECTION_TITLE}
            >
              {t(`${baseLocale}.operationHoursTitle.${variant}`)}
            </TypographyBox>
            <Hours variant={isOpen ? 'BodyM' : 'BodyS'} />
          </Box>
        </MessageBox>
      </Box>
      <Box testID={CONTACT_CENTER_ID.DRAWER_FOOTER_CONTAINER}>
        <Button
          title={t(isOpen ? `${baseLocale}.textCta` : LOCALES.common.ok)}
          onPress={isOpen ? onText : onClose}
          testID={CONTACT_CENTER_ID.DRAWER_FOOTER_BUTTON}
        />
      </Box>
    </Box>
  );
}

export function useContactCenterContent({ variant, onClose }: ContentProps) {
  const { t } = useTranslation();
  const { colors } = useAppTheme();
  const { bottom: bottomInset } = useSafeBoxInsets(24);
  return { t, colors, bottomInset, variant, onClose };
}

function TextUsSection() {
  const { t } = useTranslation();
  const { colors } = useAppTheme();
  const { onText } = useContactCenterAction();
  return (
    <Box testID={CONTACT_CENTER_ID.TEXT_US_SECTION_CONTAINER}>
      <TypographyBox variant="Cta1" testID={CONTACT_CENTER_ID.TEXT_US_SECTION_TITLE}>
        {t(`${baseLocale}.withinCanada.title`)}
      </TypographyBox>
      <TouchableBox
        accessibilityRole="link"
        flexDirection="row"
        alignItems="center"
        gap={8}
        py={12}
        onPress={onText}
        testID={CONTACT_CENTER_ID.TEXT_US_SECTION_BUTTON}
      >
        <Icon name="cellphone" size={24} fill={colors.link} />
        <TypographyBox color={colors.link} testID={CONTACT_CENTER_ID.TEXT_US_SECTION_LINK}>
          {formatPhoneNumber(investingOaaConfig.newAccountTextPhoneNumber, 'dashed')}
        </TypographyBox>
      </TouchableBox>
    </Box>
  );
}

function AlternativeContactSection() {
  const { onLaunchEmailCenter, onLaunchHelpCenter } = useContactCenterAction();
  return (
    <Box testID={CONTACT_CENTER_ID.ALTERNATIVE_CONTACT_SECTION_CONTAINER}>
      <ContactRow
        textKey="sendEmail"
        testID={CONTACT_CENTER_ID.ALTERNATIVE_CONTACT_SECTION_EMAIL_BUTTON}
        onPress={onLaunchEmailCenter}
      />
      <ContactRow
        textKey="visitHelpCenter"
        testID={CONTACT_CENTER_ID.ALTERNATIVE_CONTACT_SECTION_HELP_CENTER_BUTTON}
        onPress={onLaunchHelpCenter}
      />
    </Box>
  );
}

type ContactRowProps = { textKey: string; onPress: () => void; testID: string };

function ContactRow({ textKey, onPress, testID }: ContactRowProps) {
  const { t } = useTranslation();
  const { colors } = useAppTheme();
  const text = `${baseLocale}.alternativeContact.${textKey}`;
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
        <TypographyBox testID={`${testID}-label`}>{t(text)}</TypographyBox>
        <TypographyBox variant="Note" color={colors.grey.lvl6} testID={`${testID}-description`}>
          {t(`${text}Description`)}
        </TypographyBox>
      </Box>
      <Icon name="launch" size={20} testID={`${testID}-icon`} />
    </TouchableBox>
  );
}
