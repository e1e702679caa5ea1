import { Children, type ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useFernlightProvider } from '../../theme/FernlightContext';
import { Shadow } from '../shadow/Shadow';
import { useFirstWidth } from './DialogHeader';

export type DialogFooterProps = {
  /** Gives one or two buttons; an element that holds several controls counts as one. */
  FooterButtons?: () => ReactNode;
  /** Whether two buttons stand side by side or one over the other. */
  footerAlignment?: 'row' | 'column';
  /** Where stacked buttons sit across the footer. */
  buttonsAlignment?: 'right' | 'center';
  shouldShowFooterShadow?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

export function DialogFooter({
  FooterButtons,
  footerAlignment = 'row',
  buttonsAlignment = 'right',
  shouldShowFooterShadow,
  style,
  testID,
}: DialogFooterProps) {
  const { sizes, surface, fdsColors } = useFernlightProvider().theme;
  const [width, measure] = useFirstWidth();
  const isColumn = footerAlignment === 'column';
  const buttons = FooterButtons ? Children.toArray(FooterButtons()) : [];
  if (buttons.length > 2) throw new Error('Only one or two Buttons allowed on Dialog Footer');

  const placement: ViewStyle = isColumn
    ? { alignSelf: buttonsAlignment === 'center' ? 'center' : 'flex-end' }
    : { alignSelf: 'flex-end', flexShrink: 1 };
  const gap = isColumn ? { marginTop: sizes.xxxs } : { marginLeft: sizes.xxs };

  return (
    <View
      onLayout={measure}
      style={[
        {
          backgroundColor: fdsColors.body100,
          borderBottomLeftRadius: surface.borderRadius.m,
          borderBottomRightRadius: surface.borderRadius.m,
        },
        isColumn
          ? { flexDirection: 'column', justifyContent: 'flex-start' }
          : { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end' },
        FooterButtons && { padding: sizes.s, paddingTop: sizes.xxxs },
        style,
      ]}
    >
      {shouldShowFooterShadow && (
        <Shadow
          direction="up"
          width={width}
          testID={testID ? `${testID}-footer-shadow` : undefined}
        />
      )}
      {buttons.map((button, index) => (
        <View key={index} style={[placement, index > 0 && gap]}>
          {button}
        </View>
      ))}
    </View>
  );
}
