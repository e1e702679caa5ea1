import type { ReactNode } from 'react';
import { View, type ViewProps } from 'react-native';
import { useFernlightProvider } from '../../theme/FernlightContext';
import { Button, type ButtonProps } from '../button/Button';

export type ModalFooterProps = {
  footerProps?: {
    firstButtonProps?: ButtonProps;
    secondButtonProps?: ButtonProps;
    thirdButtonProps?: ButtonProps;
  };
  FooterButtonComponents?: ReactNode[];
  /** Whether the buttons stand one over the other or side by side. */
  footerButtonsAlignment?: 'vertical' | 'horizontal';
};

/** The strip that stays under a modal's body. */
export function FooterContainer({
  footerButtonsAlignment,
  style,
  ...props
}: ViewProps & Pick<ModalFooterProps, 'footerButtonsAlignment'>) {
  const { fdsColors, sizes, surface } = useFernlightProvider().theme;
  return (
    <View
      {...props}
      style={[
        {
          backgroundColor: fdsColors.body100,
          zIndex: 1,
          borderBottomLeftRadius: surface.borderRadius.s,
          borderBottomRightRadius: surface.borderRadius.s,
          paddingVertical: sizes.xxs,
          paddingHorizontal: sizes.s,
          flexDirection: footerButtonsAlignment === 'horizontal' ? 'row' : 'column',
        },
        style,
      ]}
    />
  );
}

export function FooterButtons({
  footerProps = {},
  testID,
}: Pick<ModalFooterProps, 'footerProps'> & { testID?: string }) {
  const { sizes } = useFernlightProvider().theme;
  const buttons = [
    ['first', footerProps.firstButtonProps],
    ['second', footerProps.secondButtonProps],
    ['third', footerProps.thirdButtonProps],
  ] as const;

  return buttons.map(
    ([position, props]) =>
      props && (
        <Button
          key={position}
          {...props}
          testID={props.testID ?? (testID && `${testID}-${position}-button`)}
          style={[{ marginTop: sizes.xxs }, props.style]}
        />
      ),
  );
}

export function FooterSlots({
  FooterButtonComponents = [],
  footerButtonsAlignment,
}: Omit<ModalFooterProps, 'footerProps'>) {
  const { sizes } = useFernlightProvider().theme;
  const last = FooterButtonComponents.length - 1;
  const isHorizontal = footerButtonsAlignment === 'horizontal';
  const gap = isHorizontal
    ? { marginRight: last === 2 ? sizes.nano : sizes.xxs }
    : { marginBottom: sizes.xxs };

  return FooterButtonComponents.map((component, index) => (
    <View key={index} style={[isHorizontal && { flex: 1 }, index < last && gap]}>
      {component}
    </View>
  ));
}
