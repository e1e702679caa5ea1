import { Text } from '../../text/Text';
import { styled } from '../../theme/styled';
import { getBasePlaceholderStyle, getValueColor } from '../input/baseStyles';
import { AnimatedText } from '../input/styles';

/** Lies over the text of a field and lets touches through. */
export const FieldHint = styled(AnimatedText)<{ isDisabled?: boolean }>({
  properties: { numberOfLines: 1 },
  styles: (theme, { isDisabled }) => ({
    ...getBasePlaceholderStyle(theme),
    ...(isDisabled && { color: theme.fdsColors.body400 }),
    position: 'absolute',
    pointerEvents: 'none',
  }),
});

/** The chosen text. */
export const FieldValue = styled(Text)<{ isGrey?: boolean }>({
  properties: { numberOfLines: 1 },
  styles: (theme, { isGrey }) => ({
    fontFamily: theme.typography.fontFamily.body.regular,
    fontSize: theme.typography.fontSize.s,
    lineHeight: theme.typography.lineHeight.s,
    color: getValueColor(theme, { isDisabled: isGrey }),
  }),
});
