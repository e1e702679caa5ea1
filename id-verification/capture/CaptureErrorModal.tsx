import { Button, Typography } from '@tolvar/design-system';
import { t } from '../locales/keys';
import { CaptureModal } from './CaptureModal';
import type { CaptureError } from './captureErrors';

type Props = { error?: CaptureError; onRetry: () => void; onClose: () => void };

/** Says why there is no picture. */
export const CaptureErrorModal = ({ error, onRetry, onClose }: Props) => (
  <CaptureModal
    isOpen={!!error}
    buttons={
      error && (
        <Button
          title={t(error.texts.buttonLabel)}
          onPress={error.canRetry ? onRetry : onClose}
          testID="capture-error-modal-button"
        />
      )
    }
    testID="capture-error-modal"
  >
    {error && (
      <>
        <Typography variant="DisplayS" role="heading">
          {t(error.texts.title)}
        </Typography>
        <Typography variant="BodyL">{t(error.texts.description)}</Typography>
      </>
    )}
  </CaptureModal>
);
