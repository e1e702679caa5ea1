import { LoadingScreen } from '../components/LoadingScreen';
import { useReviewAndSubmit } from './useReviewAndSubmit';

type Props = { onFinishIdVerification: () => void };

/** The client only waits here: the verification ends by itself. */
export function ReviewAndSubmitScreen({ onFinishIdVerification }: Props) {
  useReviewAndSubmit(onFinishIdVerification);
  return <LoadingScreen />;
}
