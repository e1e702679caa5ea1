import { translate } from '@tolvar/common-kit/translation';
import type { MoreInformationDetail } from '../../../components/moreInformationDetails';
import { LOCALES } from '../../../locales/keys';
import { EXTERNAL_RESOURCE_LINKS } from '../../../model/links';

export type TinListeners = {
  onOpenLearnMoreTin?: () => void;
  onOpenLearnMoreTinOECDLink?: () => void;
};

const TEXTS = LOCALES.learnMore.internationalTaxResidency;

/** What the sheet behind each question for a number says. */
export function getTinExplanation(listeners: TinListeners = {}) {
  const details: MoreInformationDetail[] = [
    { content: 'text', value: translate(TEXTS.paragraph) },
    {
      content: 'textWithLink',
      textWithLink: {
        textStart: translate(TEXTS.paragraph2),
        linkLabel: translate(TEXTS.link),
        link: EXTERNAL_RESOURCE_LINKS.taxOecd,
        onOpenLink: listeners.onOpenLearnMoreTinOECDLink,
      },
    },
  ];
  return {
    title: translate(TEXTS.title),
    details,
    listeners: { onOpenLearnMore: listeners.onOpenLearnMoreTin },
  };
}
