import { crashlyticsReport } from '@tolvar/common-kit';

/** Ends a save that failed: the client stays on the screen and can try again. */
export const questionnaireErrorHandler = (error: unknown) =>
  crashlyticsReport(error, '[Portfolio questionnaire]');
