import type { TextKey } from '@tolvar/common-kit/translation';
import { Button } from '@tolvar/design-system';
import { LOCALES, t } from '../locales/keys';
import { QuestionModal } from './QuestionModal';

type ConfirmationModalProps = {
  texts: Record<'title' | 'description' | 'confirmCta' | 'cancelCta', TextKey>;
  ids: { MODAL: string; CANCEL_BUTTON: string; DESCRIPTION?: string };
  confirmTestId: string;
  isDanger?: boolean;
  isLoading?: boolean;
  loadingLabel?: TextKey;
  bottomInset: number;
  onConfirm: () => unknown;
  onClose: () => void;
};

export function ConfirmationModal({
  texts,
  ids,
  confirmTestId,
  isDanger = false,
  isLoading,
  loadingLabel = LOCALES.common.saving,
  bottomInset,
  onConfirm,
  onClose,
}: ConfirmationModalProps) {
  return (
    <QuestionModal
      title={t(texts.title)}
      description={t(texts.description)}
      descriptionTestId={ids.DESCRIPTION}
      bottomInset={bottomInset}
      onClose={onClose}
      testID={ids.MODAL}
    >
      <Button
        variant={isDanger ? 'Danger' : 'Primary'}
        title={t(texts.confirmCta)}
        isLoading={isLoading}
        loadingLabel={t(loadingLabel)}
        onPress={() => void onConfirm()}
        testID={confirmTestId}
      />
      <Button
        variant="Secondary"
        title={t(texts.cancelCta)}
        onPress={onClose}
        testID={ids.CANCEL_BUTTON}
      />
    </QuestionModal>
  );
}
