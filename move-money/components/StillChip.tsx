import { Chip, type ChipProps } from '@tolvar/design-system';

type StillChipProps = Extract<ChipProps, { variant: 'Profit' | 'Loss' | 'Neutral' }>;

const stayHere = () => undefined;

/** Only tells something: a press on it doesn't count as one on the card around it. */
export const StillChip = (props: StillChipProps) => (
  <Chip
    size="small"
    {...props}
    accessible={false}
    tabIndex={-1}
    reachesOut={false}
    onPress={stayHere}
  />
);
