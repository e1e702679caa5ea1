import { useAppTheme } from '@tolvar/common-kit';
import { Typography, type TypographyProps } from '@tolvar/design-system';

type Props = Pick<TypographyProps, 'variant' | 'testID' | 'style'> & {
  onPress: () => void;
  children: string;
};

/** Opens an explanation or a page. Inside another text it is a part of its line. */
export const TextLink = ({ style, ...props }: Props) => (
  <Typography role="link" {...props} style={[{ color: useAppTheme().colors.green.lvl5 }, style]} />
);
