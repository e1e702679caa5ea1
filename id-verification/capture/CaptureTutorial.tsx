import { Box } from '@tolvar/common-kit';
import { type AnimationSource, ThemedAnimationView } from '@tolvar/common-kit/animation';
import { Typography } from '@tolvar/design-system';
import { LOCALES, t } from '../locales/keys';
import { type Instruction, Instructions } from './Instructions';

export type CaptureTutorialProps = {
  sourceLight: AnimationSource;
  sourceDark: AnimationSource;
  subtitle?: string;
  instructions: readonly Instruction[];
};

/** What makes a good picture. */
export const CaptureTutorial = ({
  sourceLight,
  sourceDark,
  subtitle = t(LOCALES.captureTutorialSubtitle),
  instructions,
}: CaptureTutorialProps) => (
  <Box gap={12} testID="capture-tutorial-component">
    <Box width={200} height={200} alignSelf="center" aria-hidden>
      <ThemedAnimationView sourceLight={sourceLight} sourceDark={sourceDark} autoPlay loop />
    </Box>
    <Typography variant="Subtitle">{subtitle}</Typography>
    <Instructions items={instructions} />
  </Box>
);
