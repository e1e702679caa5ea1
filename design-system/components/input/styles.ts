import { Animated, View } from 'react-native';
import { Text, TextInput } from '../../text/Text';
import { Typography } from '../../text/Typography';
import { styled } from '../../theme/styled';
import {
  type BoxState,
  getBasePlaceholderStyle,
  getBaseTextInputContainerStyle,
  getBaseTextInputStyle,
  getValueColor,
} from './baseStyles';

export const Box = styled(View)<BoxState>({
  styles: (theme, state) => ({
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: state.showSupportiveIcon ? theme.sizes.xxxs : theme.sizes.xxs,
    paddingRight:
      state.showConfirmationIcon || state.showActionableIcon ? theme.sizes.xxxs : theme.sizes.xxs,
    ...getBaseTextInputContainerStyle(theme, state),
  }),
});

export const AnimatedText = Animated.createAnimatedComponent(Text);

export const Hint = styled(AnimatedText)<{ showSupportiveIcon?: boolean; maxWidth?: number }>({
  properties: { numberOfLines: 1, ellipsizeMode: 'tail' },
  styles: (theme, { showSupportiveIcon, maxWidth }) => ({
    ...getBasePlaceholderStyle(theme),
    position: 'absolute',
    left: showSupportiveIcon ? theme.sizes.l : theme.sizes.xxs,
    maxWidth,
    pointerEvents: 'none',
  }),
});

export const Field = styled(TextInput)<{ isDisabled?: boolean }>({
  styles: (theme, { isDisabled }) => getBaseTextInputStyle(theme, { isDisabled }),
});

export const IconBox = styled(View)<{ side: 'left' | 'right' }>({
  styles: ({ sizes }, { side }) => ({
    width: sizes.s,
    height: sizes.s,
    alignItems: 'center',
    justifyContent: 'center',
    ...(side === 'left' ? { marginRight: sizes.nano } : { marginLeft: sizes.nano }),
  }),
});

export const Suffix = styled(Typography)<{ isDisabled?: boolean }>({
  properties: { variant: 'BodyM' },
  styles: (theme, { isDisabled }) => ({
    marginLeft: theme.sizes.nano,
    color: getValueColor(theme, { isDisabled }),
  }),
});
