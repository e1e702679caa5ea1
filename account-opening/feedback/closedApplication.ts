import { isAxiosError } from 'axios';
import type { OaaApplicationContextValue } from '../application/context';
import { LOCALES, t } from '../locales/keys';

type Ids = Pick<
  OaaApplicationContextValue,
  'applicationId' | 'questionnaireId' | 'generatedAccountUuid'
>;

/** "There is none", or "it was sent". */
const CLOSED = [404, 409];

/**
 * What to say when the client has discarded or sent the application on another phone: trying again
 * would fail for ever.
 */
export function explainClosed(
  failure: unknown,
  { applicationId, questionnaireId, generatedAccountUuid }: Ids,
) {
  const error = isAxiosError(failure) ? failure : Object(failure).cause;
  if (generatedAccountUuid || !isAxiosError(error)) return undefined;
  const path = error.config?.url?.split('/') ?? [];
  const isOwn = [applicationId, questionnaireId].some((id) => id && path.includes(id));
  if (!isOwn || !CLOSED.includes(error.response?.status ?? 0)) return undefined;
  const { title, description, cta } = LOCALES.error.closedApplication;
  return { title: t(title), description: t(description), cta: t(cta) };
}
