import { Box } from '@tolvar/common-kit';
import { translate } from '@tolvar/common-kit/translation';
import { Button, Modal, Typography } from '@tolvar/design-system';
import type { CaptureError } from './captureErrors';

type Props = { error?: CaptureError; onRetry: () => void; onClose: () => void };

/** Its button is the only way out. */
export function CaptureErrorModal({ error, onRetry, onClose }: Props) {
  return (
    <Modal
      variant="base"
      isModalOpen={!!error}
      testID="capture-error-modal"
      renderBody={() =>
        error && (
          <Box flex={1} justifyContent="center" gap={16}>
            <Typography variant="DisplayS" role="heading">
              {translate(error.texts.title)}
            </Typography>
            <Typography variant="BodyL">{translate(error.texts.description)}</Typography>
          </Box>
        )
      }
      renderCustomFooter={() =>
        error && (
          <Button
            title={translate(error.texts.buttonLabel)}
            onPress={error.canRetry ? onRetry : onClose}
            testID="capture-error-modal-button"
          />
        )
      }
    />
  );
}
