import { setAffiliateParams } from '@tolvar/common-kit';
import { type AttributionLink, onAttributionLink } from '@tolvar/platform/attribution';
import { openLink } from './DeepLinking';

const toText = (value: unknown) => (typeof value === 'string' ? value : undefined);

function openAttributionLink(data: AttributionLink) {
  const link = toText(data.deep_link_value);
  if (!link) return;
  if (link !== 'impact_integration') return openLink(link);
  setAffiliateParams({
    clickId: toText(data.af_sub2),
    offerCode: toText(data.af_sub1),
    partnerId: toText(data.af_sub3),
    campaignId: toText(data.af_c_id),
  });
}

let unsubscribe: (() => void) | undefined;

export function listenToAttributionLinks() {
  unsubscribe?.();
  unsubscribe = onAttributionLink(openAttributionLink);
}
