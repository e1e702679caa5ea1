import { maybe } from '@tolvar/common-kit/requests';
import { object, string } from 'valibot';

export const rollout = object({
  feature: maybe(
    object({
      status: maybe(string()),
      enrollmentInformation: maybe(object({ status: maybe(string()) })),
    }),
  ),
});
