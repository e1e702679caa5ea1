import { Address } from '@tolvar/profile/sections';
import { OaaBox } from '../../frame';
import { QuestionSubTitle } from '../../info';
import { LOCALES, t } from '../../locales/keys';
import { ProfileLoadingView } from '../components/ProfileLoadingView';
import { AdditionalInformation } from './AdditionalInformation';
import { UnderAgeOfMajority } from './UnderAgeOfMajority';
import { useResidentialAddressScreen } from './useResidentialAddressScreen';

const texts = LOCALES.userProfile.residentialAddress;

const baseId = 'oaa-kyc-residential-address-screen';

/** Where the client lives, which decides whether the account can be opened. */
export function ResidentialAddressScreen() {
  const { isLoading, formKey, address, addressRef, informationRef, underAgeRef, ...screen } =
    useResidentialAddressScreen();
  const refer = t(texts.bottomSubtitle.refer);
  return (
    <>
      <OaaBox
        header={t(texts.header)}
        title={t(texts.title)}
        subTitle={<QuestionSubTitle texts={texts} testID={`${baseId}-sub-title`} />}
        handleSubmit={screen.onSubmit}
        hasBottomDivider
        bottomSubtitle={t(texts.bottomSubtitle.description, { refer })}
        bottomSubtitleHighlightConfig={[
          {
            text: refer,
            props: {
              onPress: screen.onOpenPrivacyPolicy,
              style: { textDecorationLine: 'underline' },
            },
          },
        ]}
      >
        <ProfileLoadingView isLoading={isLoading} parentId={`${baseId}-loading-view`} height={180}>
          <Address
            key={formKey}
            ref={addressRef}
            initialValues={address}
            onChange={screen.onChange}
            onSubmit={screen.onSaved}
            disabledAutoFocus
            customSearchInputError={t(texts.customErrors.customSearchInputError)}
            internationalTaxChangeConfirmationDialogListeners={{ onOpenDialog: screen.onOpenTaxes }}
          />
        </ProfileLoadingView>
      </OaaBox>
      <AdditionalInformation ref={informationRef} />
      <UnderAgeOfMajority ref={underAgeRef} />
    </>
  );
}
