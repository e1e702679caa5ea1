import { onSignedOut } from '@tolvar/app';
import { getFailedOutcome } from '@tolvar/common-kit/requests';
import { getPendingApplications } from '../api';

type Wanted = { type: string };

/**
 * By type: those that the client had before the tries that led to none. It outlives the flow, which
 * they may leave before they try again.
 */
const earlier = new Map<string, string[]>();
onSignedOut(() => earlier.clear());

async function findNew(type: string) {
  const ids = (await getPendingApplications())
    .filter(({ applicationType }) => applicationType === type)
    .map(({ id }) => id);
  const known = earlier.get(type);
  if (!known) earlier.set(type, ids);
  return known && ids.find((id) => !known.includes(id));
}

/**
 * The firm makes an application for each request. One without an answer may have been carried out
 * all the same: its application is found, now or at the next try, in place of a second one.
 */
export async function createOnce<Body extends Wanted>(
  body: Body,
  create: (body: Body) => Promise<string>,
) {
  const { type } = body;
  const applicationId =
    (await findNew(type)) ??
    (await create(body).catch(async (error) => {
      const found = getFailedOutcome(error) === 'unknown' ? await findNew(type) : undefined;
      if (!found) throw error;
      return found;
    }));
  earlier.delete(type);
  return applicationId;
}
