import { ApiVitalityGate } from '@tolvar/common-kit';
import { Button } from '@tolvar/design-system';
import { LOCALES, t } from '../../locales/keys';

/** In place of what didn't load, where no pull can ask for it again. */
export function LoadFailure({
  parentId,
  onTryAgain,
}: {
  parentId: string;
  onTryAgain: () => void;
}) {
  return (
    <>
      <ApiVitalityGate error testID={`${parentId}-error`} />
      <Button
        title={t(LOCALES.common.tryAgain)}
        variant="TextPrimary"
        onPress={onTryAgain}
        testID={`${parentId}-try-again`}
      />
    </>
  );
}
