import { translate } from '@tolvar/common-kit/translation';
import { TwoChoicesDialog } from '../../../components/TwoChoicesDialog';
import { LOCALES } from '../../../locales/keys';

type Props = {
  show: boolean;
  onPrimaryButtonPress: () => void;
  onSecondaryButtonPress: () => void;
};

const TEXTS = LOCALES.taxResidency.personUS.modal;
const TEST_ID = 'us-tax-change-confirmation-dialog';

/** Asked when a client who was born in the United States would be no US person. */
export const CitizenshipConfirmationDialog = ({
  show,
  onPrimaryButtonPress,
  onSecondaryButtonPress,
}: Props) => (
  <TwoChoicesDialog
    show={show}
    testID={TEST_ID}
    title={translate(TEXTS.title)}
    description={translate(TEXTS.description)}
    choices={[
      {
        title: translate(TEXTS.buttonPrimaryTitle),
        onPress: onPrimaryButtonPress,
        testID: `${TEST_ID}-primary-button`,
      },
      {
        title: translate(TEXTS.buttonSecondaryTitle),
        onPress: onSecondaryButtonPress,
        testID: `${TEST_ID}-secondary-button`,
      },
    ]}
  />
);
