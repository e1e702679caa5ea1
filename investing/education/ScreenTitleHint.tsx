import { getTestId, getTestIdProps, TypographyBox, useAppTheme } from '@tolvar/common-kit';
import { HintCard } from './HintCard';
import type { Hint } from './hint';

type ScreenTitleHintProps = { title: string; hint: Hint; parentId?: string };

export function ScreenTitleHint({ title, hint, parentId }: ScreenTitleHintProps) {
  const { text } = useAppTheme().colors;
  return (
    <HintCard
      fullWidth
      hint={hint}
      parentId={getTestId({ parentId, baseId: 'hint-card', id: 'hint' })}
    >
      <TypographyBox
        variant="Cta1"
        role="heading"
        color={text}
        textAlign="center"
        numberOfLines={1}
        {...getTestIdProps({ parentId, baseId: 'hint-card', id: 'title' })}
      >
        {title}
      </TypographyBox>
    </HintCard>
  );
}
