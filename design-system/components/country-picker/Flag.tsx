import { Text } from '../../text/Text';
import { styled } from '../../theme/styled';

/** A country's flag. The app's own font brings the flags into browsers that have none. */
export const Flag = styled(Text)({
  styles: ({ typography, sizes }) => ({
    fontFamily: typography.fontFamily.body.regular,
    color: 'black',
    marginRight: sizes.micro,
  }),
});
