import { Box, getTestId, getTestIdProps, TypographyBox, useAppTheme } from '@tolvar/common-kit';
import type { TextKey } from '@tolvar/common-kit/translation';
import { t } from '../locales/keys';
import {
  EXPLANATION_SIZE,
  type ExplanationImage,
  explanationImages,
  explanationImagesDark,
} from './explanationImages';
import { MarkdownView } from './MarkdownView';

const baseId = 'image-explanation';
const NUMBER_WIDTH = 44;

type ImageExplanationProps = {
  image: ExplanationImage;
  explanations: readonly TextKey[];
  parentId?: string;
};

/** A picture of a part of a screen, and below it what its rows mean. */
export function ImageExplanation({ image, explanations, parentId }: ImageExplanationProps) {
  const { colors, dark } = useAppTheme();
  const Picture = (dark ? explanationImagesDark : explanationImages)[image];
  return (
    <>
      <Box ml={NUMBER_WIDTH} my={24} aspectRatio={EXPLANATION_SIZE.width / EXPLANATION_SIZE.height}>
        <Picture size="100%" />
      </Box>
      {explanations.map((explanation, index) => (
        <Box key={explanation} flexDirection="row" alignItems="flex-start" mb={24}>
          <Box width={NUMBER_WIDTH} pt={2} pl={4}>
            <TypographyBox
              color={colors.orange.lvl4}
              {...getTestIdProps({ baseId, id: 'position' })}
            >
              {`${index + 1}.`}
            </TypographyBox>
          </Box>
          <MarkdownView parentId={getTestId({ parentId, baseId, index })}>
            {t(explanation)}
          </MarkdownView>
        </Box>
      ))}
    </>
  );
}
