import { LOCALES, t } from '../locales/keys';
import { SheetLabel, type SheetLabelProps } from './SheetLabel';

export type LearnMoreProps = SheetLabelProps & {
  /** Takes the place of the sheet when the label is pressed. */
  onOpenLearnMore?: () => void;
  listeners?: { onOpenLearnMore?: () => void };
};

/** Beside a term: opens what it means. */
export const LearnMore = ({
  label = t(LOCALES.learnMore.label),
  onOpenLearnMore,
  listeners,
  ...props
}: LearnMoreProps) => (
  <SheetLabel
    {...props}
    label={label}
    onPress={onOpenLearnMore}
    onOpened={listeners?.onOpenLearnMore}
  />
);
