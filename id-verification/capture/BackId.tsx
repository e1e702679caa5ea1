import { backIdLottie, backIdLottieDark } from '../illustrations/animations';
import { LOCALES, t } from '../locales/keys';
import { CapturePanel } from './CapturePanel';
import type { DocumentCaptureProps } from './FrontId';
import { toDo } from './Instructions';
import { useCapture } from './useCapture';

const texts = LOCALES.backId;

export function BackId({ document, onSubmit }: DocumentCaptureProps) {
  const capture = useCapture('back', onSubmit);
  return (
    <CapturePanel
      capture={capture}
      title={`${t(texts.title)} ${document}`}
      subtitle={t(texts.subtitle)}
      sourceLight={backIdLottie}
      sourceDark={backIdLottieDark}
      instructions={toDo(texts.instruction1, texts.instruction2, texts.instruction3)}
      buttonLabel={t(texts.buttonLabel)}
      onPress={capture.start}
      testID="back-id-component"
    />
  );
}
