import { InfoSheet, type InfoSheetProps } from '@tolvar/common-kit';
import { t } from '../../../locales/keys';
import { getMoveTexts, UpdateInformation } from './UpdateInformation';

type Props = {
  countryCode: string;
  /** Opens and closes the sheet. */
  bottomSheetRef: InfoSheetProps['ref'];
  onPress: () => void;
};

/** The sheet that explains what a move to a country means. */
export const LearnMore = ({ countryCode, bottomSheetRef, onPress }: Props) => (
  <InfoSheet
    ref={bottomSheetRef}
    title={t(getMoveTexts(countryCode).learnMoreTitle)}
    buttonTitle="OK"
    onButtonPress={onPress}
  >
    <UpdateInformation countryCode={countryCode} />
  </InfoSheet>
);
