import { splitByOccurrences } from '../../text/splitByOccurrences';
import type { TypographyProps, TypographyVariant } from '../../text/Typography';
import { Bold, ItemText } from './styles';

type HighlightedTextProps = Omit<TypographyProps, 'variant' | 'children'> & {
  text: string;
  /** Its occurrences are bold, in any letter case. */
  searchedValue?: string | number;
  textVariant?: TypographyVariant;
};

/** One line of text with what was searched for in bold. */
export const HighlightedText = ({
  text,
  searchedValue = '',
  textVariant,
  ...props
}: HighlightedTextProps) => (
  <ItemText {...props} variant={textVariant}>
    {splitByOccurrences(text, String(searchedValue)).map((piece, index) =>
      piece.isMatch ? (
        <Bold key={index} variant={textVariant}>
          {piece.text}
        </Bold>
      ) : (
        piece.text
      ),
    )}
  </ItemText>
);
