import { translate } from '@tolvar/common-kit/translation';
import { CountryCodes } from '../model/enumerations';
import { TwoChoicesDialog } from './TwoChoicesDialog';

type Props = {
  show: boolean;
  /** Whose taxes it is about, in any letter case. */
  countryCode?: string;
  internationalCountryName?: string;
  /** A new address brought it up, not a change of the taxes themselves. */
  updatingAddress?: boolean;
  onPrimaryButtonPress: () => void;
  onSecondaryButtonPress: () => void;
};

const TEST_ID = 'tax-change-confirmation-dialog';

/** Asked when a client would no longer pay taxes where they live. */
export function TaxChangeConfirmationDialog({
  show,
  countryCode = '',
  internationalCountryName,
  updatingAddress = false,
  onPrimaryButtonPress,
  onSecondaryButtonPress,
}: Props) {
  const subject = updatingAddress ? 'profile:personal.address' : 'profile:taxResidency';
  const code = countryCode.toLocaleLowerCase();
  const isOther = code !== CountryCodes.canada && code !== CountryCodes.usa;
  const group = `${subject}.taxResidentialModal.${isOther ? '' : `${code}.`}`;
  const options =
    isOther && !updatingAddress ? { countryName: internationalCountryName } : undefined;

  return (
    <TwoChoicesDialog
      show={show}
      testID={TEST_ID}
      title={translate(`${group}title`)}
      description={translate(`${group}description`, options)}
      choices={[
        {
          title: translate(`${group}primaryButtonTitle`),
          onPress: onPrimaryButtonPress,
          testID: `${TEST_ID}-primary-button`,
        },
        {
          title: translate(`${group}secondaryButtonTitle`),
          onPress: onSecondaryButtonPress,
          testID: `${TEST_ID}-secondary-button`,
        },
      ]}
    />
  );
}
