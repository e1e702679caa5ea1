import { maybe } from '@tolvar/common-kit/requests';
import { array, type InferOutput, object, string } from 'valibot';

/** Of what an entry lacks, the overlay makes its own sense. */
export const inbox = array(object({ messageUuid: maybe(string()), status: maybe(string()) }));

export type InboxEntry = InferOutput<typeof inbox>[number];

export const urgentMessage = object({ header: maybe(string()), body: maybe(string()) });

export type UrgentMessage = InferOutput<typeof urgentMessage>;
