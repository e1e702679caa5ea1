import type { ComponentProps } from 'react';
import { Pressable, type StyleProp, View, type ViewStyle } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { Icon } from '../../icons/Icon';
import { Typography } from '../../text/Typography';
import { castShadow } from '../../theme/castShadow';
import { useFernlightProvider } from '../../theme/FernlightContext';
import { styled } from '../../theme/styled';
import { getButtonOpacity } from '../checkbox/buttonOpacity';
import { getTouchRole } from '../touch-area/TouchArea';

export const SafeAreaContainer = styled(SafeAreaView)({
  styles: ({ fdsColors }) => ({ flex: 1, backgroundColor: fdsColors.body100, overflow: 'hidden' }),
});

export const HeaderContainer = styled(View)({
  styles: ({ sizes }) => ({
    paddingHorizontal: sizes.s,
    paddingTop: sizes.s,
    paddingBottom: sizes.xs,
  }),
});

export const BodyContainer = styled(View)({ styles: { flex: 1 } });

export const FooterContainer = styled(View)({
  styles: ({ fdsColors, sizes }) => ({
    paddingVertical: sizes.xxs,
    paddingHorizontal: sizes.s,
    backgroundColor: fdsColors.body100,
    width: '100%',
    ...castShadow(8, '1px 0 4px rgba(0, 0, 0, 0.08)'),
  }),
});

type PressableProps = Omit<ComponentProps<typeof Pressable>, 'style'> & {
  style?: StyleProp<ViewStyle>;
};

/** A row to press, darker while a finger rests on it. */
export function Item({ style, ...props }: PressableProps) {
  const { fdsColors, sizes } = useFernlightProvider().theme;
  return (
    <Pressable
      role={getTouchRole(props)}
      {...props}
      style={({ pressed }) => [
        { paddingVertical: sizes.xxs, paddingHorizontal: sizes.s, maxWidth: '100%' },
        pressed && { backgroundColor: fdsColors.body300 },
        style,
      ]}
    />
  );
}

export const ItemContainer = styled(View)({
  styles: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});

export const ItemContentContainer = styled(View)({
  styles: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-start' },
});

export const ItemContentTitleContainer = styled(View)({
  styles: { flex: 1, alignItems: 'flex-start' },
});

export const ItemTrailingContentContainer = styled(View)({
  styles: { flexDirection: 'row', justifyContent: 'flex-end', marginLeft: 36 },
});

const OneLineText = styled(Typography)({ properties: { numberOfLines: 1, ellipsizeMode: 'tail' } });

export const ItemText = OneLineText;
export const TrailingText = OneLineText;

export const Prefix = styled(Icon)({ styles: ({ sizes }) => ({ marginRight: sizes.xxxs }) });

export const Bold = styled(Typography)({
  styles: ({ typography: { fontFamily } }, { variant }) => ({
    fontFamily: variant?.includes('Display') ? fontFamily.heading.bold : fontFamily.body.bold,
  }),
});

/** An icon to press, paler while a finger rests on it. */
export function IconContainer({ style, ...props }: PressableProps) {
  const { sizes } = useFernlightProvider().theme;
  return (
    <Pressable
      role={getTouchRole(props)}
      {...props}
      style={({ pressed }) => [
        { width: sizes.xs, height: sizes.xs, opacity: getButtonOpacity(pressed) },
        style,
      ]}
    />
  );
}
