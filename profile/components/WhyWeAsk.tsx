import { LOCALES, t } from '../locales/keys';
import { SheetLabel, type SheetLabelProps } from './SheetLabel';

export type WhyWeAskProps = SheetLabelProps & { listeners?: { onOpenWhyWeAsk?: () => void } };

/** Below a question: opens the reason for it. */
export const WhyWeAsk = ({
  label = t(LOCALES.whyWeAsk.label),
  listeners,
  ...props
}: WhyWeAskProps) => <SheetLabel {...props} label={label} onOpened={listeners?.onOpenWhyWeAsk} />;
