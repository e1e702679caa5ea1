import { Button, Dialog, Typography } from '@tolvar/design-system';
import { LOCALES, t } from '../locales/keys';

const TEXTS = LOCALES.taxResidency.warningAddressReview;

/** Says that taxes can't be changed before the firm has reviewed the new address. */
export const WarningBoxAddressReview = ({
  show,
  onClose,
}: {
  show: boolean;
  onClose: () => void;
}) => (
  <Dialog
    show={show}
    heightMode="dynamic"
    footerAlignment="column"
    dialogTitle={t(TEXTS.title)}
    dialogBody={<Typography>{t(TEXTS.description)}</Typography>}
    testID="warning-box-address-review"
    FooterButtons={() => (
      <Button
        variant="TextPrimary"
        widthSize="padding"
        title={t(TEXTS.button)}
        onPress={onClose}
        testID="warning-box-address-review-ok-button"
      />
    )}
  />
);
