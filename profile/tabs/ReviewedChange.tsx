import { TypographyBox, useAppTheme } from '@tolvar/common-kit';
import { MarkedText } from '@tolvar/common-kit/translation';

/** Names a change that the firm still reviews. What stands between `<b>` and `</b>` is the new value. */
export function ReviewedChange({ text, testID }: { text: string; testID?: string }) {
  const { yellow } = useAppTheme().colors;
  return (
    <TypographyBox variant="BodyS" color={yellow.lvl6} testID={testID}>
      <MarkedText
        text={text}
        marks={{
          b: (value) => (
            <TypographyBox variant="Cta2" color={yellow.lvl6}>
              {value}
            </TypographyBox>
          ),
        }}
      />
    </TypographyBox>
  );
}
