import { CONTAINER, type ContainerTable, LABEL, type LabelTable } from './chipLook';
import { type ChipProps, PlainChip } from './PlainChip';

export type FilterChipProps = ChipProps & {
  /** Marks the selected chip with a check in place of its icon. */
  showCheckIcon?: boolean;
};

/** One of several options, of which any number can be selected. */
export function FilterChip({ showCheckIcon = false, ...props }: FilterChipProps) {
  if (!showCheckIcon) return <PlainChip {...props} />;
  const { iconProps, isPressed, testID, testingIDs } = props;
  return (
    <PlainChip
      {...props}
      iconProps={isPressed ? { ...iconProps, name: 'check', iconPosition: 'left' } : undefined}
      leftIconID={testID ? `${testID}-check-icon` : testingIDs?.checkIcon}
    />
  );
}

const chosen = ['primary100', 'primary400'] as const;

const CHOICE_CONTAINER: ContainerTable = {
  Regular: { ...CONTAINER.Regular, pressed: chosen },
  Outlined: { ...CONTAINER.Outlined, pressed: chosen },
  Text: { ...CONTAINER.Text, pressed: [undefined, 'primary400'] },
  Alternative: { ...CONTAINER.Alternative, pressed: chosen },
};

const CHOICE_LABEL: LabelTable = {
  Regular: { ...LABEL.Regular, pressed: 'primary500' },
  Outlined: { ...LABEL.Outlined, default: 'bodyContrast300', pressed: 'primary500' },
  Text: { ...LABEL.Text, pressed: 'bodyContrast300' },
  Alternative: { ...LABEL.Alternative, pressed: 'primary500' },
};

/** One of several options, of which one is selected. */
export const ChoiceChip = (props: ChipProps) => (
  <PlainChip
    role="radio"
    aria-checked={props.isPressed}
    {...props}
    containerTable={CHOICE_CONTAINER}
    labelTable={CHOICE_LABEL}
    touchedLabelColor="primary500"
  />
);
