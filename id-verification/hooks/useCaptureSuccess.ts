import { useEffect, useRef, useState } from 'react';
import { CAPTURE_SUCCESS_MESSAGE_TIMEOUT, RESET_TIMEOUT } from '../model/timeouts';

/** Shows for a moment that a picture was taken, and then goes on. */
export function useCaptureSuccess() {
  const [isCaptureSuccess, setIsCaptureSuccess] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const handleCaptureSuccessTimeout = (callback: () => void) => {
    setIsCaptureSuccess(true);
    clearTimeout(timer.current);
    timer.current = setTimeout(() => {
      callback();
      timer.current = setTimeout(() => setIsCaptureSuccess(false), RESET_TIMEOUT);
    }, CAPTURE_SUCCESS_MESSAGE_TIMEOUT);
  };
  return { isCaptureSuccess, handleCaptureSuccessTimeout };
}
