import { useDelay } from '@tolvar/common-kit';
import { useState } from 'react';
import { CAPTURE_SUCCESS_MESSAGE_TIMEOUT, RESET_TIMEOUT } from '../model/timeouts';

/** Shows for a moment that a picture was taken, and then goes on. */
export function useCaptureSuccess() {
  const [isCaptureSuccess, setIsCaptureSuccess] = useState(false);
  const { after } = useDelay();

  const handleCaptureSuccessTimeout = (callback: () => void) => {
    setIsCaptureSuccess(true);
    after(CAPTURE_SUCCESS_MESSAGE_TIMEOUT, () => {
      callback();
      after(RESET_TIMEOUT, () => setIsCaptureSuccess(false));
    });
  };
  return { isCaptureSuccess, handleCaptureSuccessTimeout };
}
