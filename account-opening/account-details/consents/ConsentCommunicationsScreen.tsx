import { type BottomSheetRef, Box, HighlightText, TypographyBox } from '@tolvar/common-kit';
import type { FormRule } from '@tolvar/common-kit/forms';
import type { TextKey } from '@tolvar/common-kit/translation';
import { type ComponentProps, type ReactNode, useRef } from 'react';
import { CheckBoxField } from '../../fields';
import { OaaFormBox } from '../../frame';
import { InfoDrawer, InfoLink } from '../../info';
import { LOCALES, t } from '../../locales/keys';
import { CASL } from '../parts/CASL';
import { AccountDetailsFormFieldNames as Field } from '../state/form';
import { baseLocale, CONSENT_COMMUNICATION_SCREEN_ID as ID } from './constants';
import { DisclosureOwnership } from './DisclosureOwnership';
import { OptionalCheckbox } from './OptionalCheckbox';
import { type ConsentValues, useConsentCommunicationScreen } from './useConsentCommunicationScreen';

/** The consents without which no account is opened. */
const consentList = [
  {
    name: Field.IsExplanationToClientsAccepted,
    label: baseLocale.understandInfo,
    testID: ID.UNDERSTAND_INFO,
    isGiven: ({ consent }: ConsentValues) => consent.isExplanationToClientsAccepted === true,
  },
  {
    name: Field.IsMaterialReceivingAccepted,
    label: baseLocale.receivingMaterials,
    testID: ID.RECEIVING_SECURITY,
    isGiven: ({ isMaterialReceivingAccepted }: ConsentValues) => isMaterialReceivingAccepted,
  },
  {
    name: Field.IsEmailUsageAccepted,
    label: baseLocale.receivingEmails,
    testID: ID.RECEIVING_MATERIALS,
    isGiven: ({ consent }: ConsentValues) => consent.isEmailUsageAccepted === true,
  },
];

const validationSchema = consentList.map(
  ({ name, isGiven }): FormRule<ConsentValues> => ({
    field: name,
    test: isGiven,
    message: baseLocale.requiredError,
  }),
);

/** Asks how companies and the firm may reach the client. */
export function ConsentCommunicationsScreen() {
  const { goNext, initialValues, isCaslAsked } = useConsentCommunicationScreen();
  return (
    <OaaFormBox
      initialValues={initialValues}
      validationSchema={validationSchema}
      header={t(baseLocale.header)}
      title={t(baseLocale.title)}
      subTitle={
        <Box mt={16} gap={16}>
          <TypographyBox testID={ID.LEARN_MORE}>{t(baseLocale.subTitle)}</TypographyBox>
          <InfoLink
            title={t(baseLocale.whyWeAsk.title)}
            description={t(baseLocale.whyWeAsk.description)}
          >
            <HighlightText
              variant="BodyM"
              mt={16}
              useDefaultConfig={false}
              highlightConfig={{
                text: t(baseLocale.whyWeAsk.highlightedDetails),
                props: { fontStyle: 'italic' },
              }}
              testID={ID.WHY_WE_ASK_DETAILS}
            >
              {t(baseLocale.whyWeAsk.details)}
            </HighlightText>
          </InfoLink>
        </Box>
      }
      onSubmit={goNext}
    >
      <Form isCaslAsked={isCaslAsked} />
    </OaaFormBox>
  );
}

function Form({ isCaslAsked }: { isCaslAsked: boolean }) {
  return (
    <Box gap={24}>
      {consentList.map(({ name, label, testID }) => (
        <Box key={name}>
          <CheckBoxField name={name} label={t(label)} testID={testID} />
        </Box>
      ))}
      {isCaslAsked && (
        <OptionalConsent
          name={Field.Casl}
          label={t(baseLocale.casl.label)}
          parentTestID={ID.CASL}
          drawerTexts={LOCALES.accountDetails.caslModal}
        >
          <CASL />
        </OptionalConsent>
      )}
      <OptionalConsent
        name={Field.DisclosureOfBeneficialOwnership}
        label={t(baseLocale.disclosureOfBeneficialOwnership.label)}
        parentTestID={ID.DISCLOSURE_OWNERSHIP}
        drawerTexts={baseLocale.disclosureModal}
      >
        <DisclosureOwnership />
      </OptionalConsent>
    </Box>
  );
}

type OptionalConsentProps = Omit<ComponentProps<typeof OptionalCheckbox>, 'onLearnMore'> & {
  drawerTexts: Record<'title' | 'description', TextKey>;
  /** Shown in the drawer, under its description. */
  children: ReactNode;
};

/** A checkbox with a drawer that explains it. */
function OptionalConsent({ drawerTexts, children, ...checkbox }: OptionalConsentProps) {
  const drawer = useRef<BottomSheetRef>(null);
  return (
    <>
      <OptionalCheckbox {...checkbox} onLearnMore={() => drawer.current?.open()} />
      <InfoDrawer
        ref={drawer}
        title={t(drawerTexts.title)}
        description={t(drawerTexts.description)}
        analyticPostfix="learnsharing"
      >
        {children}
      </InfoDrawer>
    </>
  );
}
