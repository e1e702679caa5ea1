export const IdVerificationStatus = {
  Success: 'Success',
  /** The automatic capture recognised nothing in time. */
  Timeout: 'Timeout',
  Canceled: 'Canceled',
} as const;
export type IdVerificationStatus = (typeof IdVerificationStatus)[keyof typeof IdVerificationStatus];

export type CapturedPicture = {
  /** A JPEG. */
  base64: string;
  signature?: string;
  /** Read from the back of a document. */
  barcode?: string;
};

export type IdCaptureResult =
  | { status: 'Success'; result: CapturedPicture }
  | { status: Exclude<IdVerificationStatus, 'Success'>; result?: undefined };

type DocumentOptions = { manualCapture: boolean };
type FaceOptions = DocumentOptions & { isDarkMode: boolean };

/** Photographs the client's documents and face. */
export interface IdVerificationAdapter {
  captureFrontOfDocument(options: DocumentOptions): Promise<IdCaptureResult>;
  captureBackOfDocument(options: DocumentOptions): Promise<IdCaptureResult>;
  capturePassport(options: DocumentOptions): Promise<IdCaptureResult>;
  captureFace(options: FaceOptions): Promise<IdCaptureResult>;
}

const cancel = async (): Promise<IdCaptureResult> => ({ status: IdVerificationStatus.Canceled });

/** For screens without a camera behind them. */
export class NullIdVerificationAdapter implements IdVerificationAdapter {
  captureFrontOfDocument = cancel;
  captureBackOfDocument = cancel;
  capturePassport = cancel;
  captureFace = cancel;
}
