import { Box } from '@tolvar/common-kit';
import { Button, Typography } from '@tolvar/design-system';
import { PageContent } from '../components/PageContent';
import { WhyWeAsk } from '../components/WhyWeAsk';
import { DocumentsTypes } from '../documents/documentsTypes';
import { useAnalytics } from '../hooks/useAnalytics';
import { LOCALES, t } from '../locales/keys';
import { GAIDVerificationScreenNames } from '../model/routes';
import { DefaultBorderType } from './DefaultBorderType';
import { PhotoIdCard } from './PhotoIdCard';

type Props = {
  onPress: (type: DocumentsTypes) => void;
  onOtherIdPress: () => void;
  /** Without it there is no way to skip the verification. */
  onSkip?: () => void;
};

const cards = LOCALES.PhotoIdCard;

/** Asks which photo ID the client will take pictures of. A press decides. */
export function PhotoIdSelection({ onPress, onOtherIdPress, onSkip }: Props) {
  const { logView, logPress } = useAnalytics();
  const choose = (button: string, run: () => void) => () => {
    run();
    logPress(button);
  };
  return (
    <PageContent
      footer={
        onSkip && (
          <Button
            variant="TextSecondary"
            title={t(LOCALES.skipForNow.label)}
            onPress={onSkip}
            testID="photo-id-selection-skip-for-now-button"
          />
        )
      }
    >
      <Typography variant="DisplayS" role="heading">
        {t(LOCALES.PhotoIdSelectionScreen.title)}
      </Typography>
      <Typography>{t(LOCALES.PhotoIdSelectionScreen.description)}</Typography>
      <WhyWeAsk
        title={t(LOCALES.whyWeAsk.title)}
        description={t(LOCALES.whyWeAsk.details)}
        onOpen={() => logView(GAIDVerificationScreenNames.PhotoIdSelectionWhyWeAsk)}
        testID="photo-id-selection-why-we-ask-button"
      />
      <Box>
        <PhotoIdCard
          title={t(cards.canadianDriverLicense.title)}
          iconName="defaultPhotoId"
          isRecommended
          onPress={choose('oaa_canadian_driver_license', () =>
            onPress(DocumentsTypes.DRIVER_LICENSES),
          )}
          borderStyle={DefaultBorderType.TopRounded}
          testID="driver-photo-id-card"
        />
        <PhotoIdCard
          title={t(cards.passportId.title)}
          iconName="defaultPassportId"
          onPress={choose('oaa_passport', () => onPress(DocumentsTypes.PASSPORT))}
          borderStyle={DefaultBorderType.Straight}
          testID="passport-photo-id-card"
        />
        <PhotoIdCard
          title={t(cards.othersIds.title)}
          iconName="defaultPhotoId"
          onPress={choose('oaa_other_id', onOtherIdPress)}
          borderStyle={DefaultBorderType.BottomRounded}
          testID="other-photo-id-card"
        />
      </Box>
    </PageContent>
  );
}
