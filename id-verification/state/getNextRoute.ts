import type { SelfiesRequirement } from '../documents/requirements';
import { IdVerificationRoute } from '../model/routes';

/** What follows the pictures of the document. */
export function getNextRoute(selfies: SelfiesRequirement, skipSelfiesRequirements: boolean) {
  if (skipSelfiesRequirements || selfies.isUnknown) return IdVerificationRoute.QuebecInformation;
  return selfies.isAllowed ? IdVerificationRoute.FaceId : IdVerificationRoute.ReviewAndSubmit;
}
