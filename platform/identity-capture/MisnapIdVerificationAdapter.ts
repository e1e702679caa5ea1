import { type CaptureOptions, capture } from './openCapture';

type Options = Pick<CaptureOptions, 'manualCapture'>;
type FaceOptions = Options & { isDarkMode: boolean };

/**
 * The place of the firm's licensed capture library. Until that is here, the app takes the pictures
 * with a page of its own, which leaves it to the client to press the button and to judge the picture.
 */
export class MisnapIdVerificationAdapter {
  captureFrontOfDocument = (options: Options) => capture({ side: 'front', ...options });
  captureBackOfDocument = (options: Options) => capture({ side: 'back', ...options });
  capturePassport = (options: Options) => capture({ side: 'photoPage', ...options });
  captureFace = (options: FaceOptions) => capture({ side: 'face', ...options });
}
