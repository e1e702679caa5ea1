import type { Ref } from 'react';
import type { CaptureOptions } from './openCapture';

export type Picture = {
  /** A JPEG, 2,000 pixels long at most. */
  base64: string;
  barcode?: string;
  /** Only where the app can tell. */
  isBlurred?: boolean;
};

export type CameraProblem = 'refused' | 'missing' | 'broken';

export type CameraHandle = { takePicture: () => Promise<Picture> };

export type CameraProps = {
  ref?: Ref<CameraHandle>;
  side: CaptureOptions['side'];
  onReady: () => void;
  onProblem: (problem: CameraProblem) => void;
};

export const LONGEST_SIDE = 2000;
export const QUALITY = 0.8;
