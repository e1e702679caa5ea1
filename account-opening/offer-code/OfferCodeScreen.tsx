import { Box, HighlightText, useAppTheme } from '@tolvar/common-kit';
import { Button, MessageBox } from '@tolvar/design-system';
import { OaaFormBox } from '../frame';
import { LOCALES, t } from '../locales/keys';
import { baseLocale, OFFER_CODE_ID, validationSchema } from './constants';
import { OfferCodeForm } from './OfferCodeForm';
import { OfferTerms } from './OfferTerms';
import { useOfferCodeScreen } from './useOfferCodeScreen';

/** Takes the code of an offer, if the client has one. */
export function OfferCodeScreen() {
  const { terms, errorMessage, onSubmit, ...screen } = useOfferCodeScreen();
  const { red } = useAppTheme().colors;
  return (
    <OaaFormBox
      header={t(baseLocale.header)}
      title={t(baseLocale.title)}
      subTitle={t(baseLocale.subTitle)}
      showHeaderProgress={false}
      initialValues={screen.initialValues}
      validationSchema={validationSchema}
      onSubmit={onSubmit(false)}
      showGenericError={screen.saveError}
      onTryAgain={screen.onTryAgain}
      ctaLabel={t(baseLocale.cta)}
      bottomSubtitle={terms && <OfferTerms {...terms} onChange={screen.setIsTermsAgreed} />}
      renderSecondaryButton={() => (
        <Button
          variant="Secondary"
          title={t(LOCALES.common.skip)}
          onPress={onSubmit(true)}
          style={{ marginTop: 16 }}
          testID={OFFER_CODE_ID.SKIP_BUTTON}
        />
      )}
    >
      <OfferCodeForm
        hasError={screen.hasError}
        fieldError={screen.fieldError}
        offerDescription={screen.offerDescription}
        onCodeTyped={screen.onCodeTyped}
        validateOfferCode={screen.validateOfferCode}
      />
      {errorMessage && (
        <Box mt={16}>
          <MessageBox type="error" iconName="errorOutline" testID={OFFER_CODE_ID.ERROR_MESSAGE_BOX}>
            <HighlightText
              variant="BodyS"
              color={red.lvl5}
              highlightConfig={{
                text: t(baseLocale.errors.cantBeUsedLink),
                props: {
                  color: red.lvl5,
                  fontWeight: '600',
                  style: { textDecorationLine: 'underline' },
                  onPress: screen.onChangeProduct,
                },
              }}
              testID={OFFER_CODE_ID.ERROR_MESSAGE_TEXT}
            >
              {errorMessage}
            </HighlightText>
          </MessageBox>
        </Box>
      )}
    </OaaFormBox>
  );
}
