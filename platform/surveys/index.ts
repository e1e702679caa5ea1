import { recordEvent } from '../test-hooks';

// The in-app survey service goes here. Without its keys no survey is ever due.

export type SurveyResults = Record<string, { passed?: boolean; error?: string }>;

export function initializeProject(
  project: { brandId: string; projectId: string; extRefId: string },
  onDone: () => void,
) {
  recordEvent('surveys', 'initializeProject', { extRefId: project.extRefId });
  onDone();
}

export function setCustomProperty(name: string, value: string) {
  recordEvent('surveys', 'setCustomProperty', { name, value });
}

export function evaluateProject(onResults: (results: SurveyResults) => void) {
  recordEvent('surveys', 'evaluateProject');
  onResults({});
}

export function displayIntercept(id: string) {
  recordEvent('surveys', 'displayIntercept', id);
}

export function registerViewVisit(name: string) {
  recordEvent('surveys', 'registerViewVisit', name);
}
