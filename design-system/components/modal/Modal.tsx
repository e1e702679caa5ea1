import type { ComponentProps, ReactNode } from 'react';
import { ScrollView, type StyleProp, View, type ViewStyle } from 'react-native';
import { useAtClosing, useScrollViewShadow } from '../../hooks/useScrollViewShadow';
import { type TestingIDs, useTestingIDs } from '../../test-ids/testingIds';
import { castShadow } from '../../theme/castShadow';
import { useFernlightProvider } from '../../theme/FernlightContext';
import { unframed } from '../../theme/unframed';
import { BaseModal, type BaseModalProps } from './BaseModal';
import { FooterButtons, FooterContainer, FooterSlots, type ModalFooterProps } from './ModalFooter';
import { NavigationModal, type NavigationModalProps } from './NavigationModal';

type PlainModalProps = Omit<BaseModalProps, 'children' | 'safeAreaProps'> &
  ModalFooterProps & {
    renderBody: () => ReactNode;
    renderHeader?: () => ReactNode;
    renderCustomFooter?: () => ReactNode;
    bodyContainerStyle?: StyleProp<ViewStyle>;
    containerScrollProps?: ComponentProps<typeof ScrollView>;
    testingIDs?: TestingIDs<'headerContainer' | 'contentContainer' | 'footerContainer'>;
  };

export type ModalProps =
  (PlainModalProps & { variant: 'base' }) | (NavigationModalProps & { variant?: 'withTopBar' });

/** A full-screen window over the app; the caller closes it. */
export function Modal(props: ModalProps) {
  if (props.variant !== 'base') {
    const { variant: _, ...rest } = props;
    return <NavigationModal {...rest} />;
  }
  const { variant: _, ...rest } = props;
  return <PlainModal {...rest} />;
}

function PlainModal({
  isModalOpen = false,
  renderBody,
  renderHeader,
  renderCustomFooter,
  bodyContainerStyle,
  footerProps,
  FooterButtonComponents,
  footerButtonsAlignment = 'vertical',
  containerScrollProps,
  testID,
  testingIDs,
  ...props
}: PlainModalProps) {
  const { fdsColors, sizes, surface } = useFernlightProvider().theme;
  const shadow = useScrollViewShadow();
  const ids = useTestingIDs(testID, testingIDs, {
    headerContainer: '{testID}-header-container',
    contentContainer: '{testID}-content-container',
    footerContainer: '{testID}-footer-container',
  });
  useAtClosing(isModalOpen, shadow.resetShadow);
  const hasFooter = renderCustomFooter || footerProps || FooterButtonComponents;

  return (
    <BaseModal {...props} isModalOpen={isModalOpen} testID={testID}>
      <View
        {...ids?.headerContainer}
        style={[
          {
            backgroundColor: fdsColors.body100,
            zIndex: 1,
            borderTopLeftRadius: surface.borderRadius.s,
            borderTopRightRadius: surface.borderRadius.s,
            paddingHorizontal: sizes.s,
          },
          shadow.showHeaderShadow && castShadow(20, '0 2px 8px rgba(0, 0, 0, 0.08)'),
        ]}
      >
        {renderHeader?.()}
      </View>
      <ScrollView
        {...ids?.contentContainer}
        scrollEventThrottle={4}
        contentContainerStyle={{ flexGrow: 1 }}
        {...containerScrollProps}
        style={[
          unframed,
          { backgroundColor: fdsColors.body100, paddingHorizontal: sizes.s },
          bodyContainerStyle,
          containerScrollProps?.style,
        ]}
        onScroll={(event) => {
          shadow.onScroll(event);
          containerScrollProps?.onScroll?.(event);
        }}
        onLayout={(event) => {
          shadow.onLayout(event);
          containerScrollProps?.onLayout?.(event);
        }}
        onContentSizeChange={(width, height) => {
          shadow.onContentSizeChange(width, height);
          containerScrollProps?.onContentSizeChange?.(width, height);
        }}
      >
        {renderBody()}
      </ScrollView>
      {hasFooter && (
        <FooterContainer
          {...ids?.footerContainer}
          footerButtonsAlignment={footerButtonsAlignment}
          style={shadow.showFooterShadow && castShadow(20, '0 -2px 8px rgba(0, 0, 0, 0.08)')}
        >
          {renderCustomFooter ? (
            renderCustomFooter()
          ) : footerProps ? (
            <FooterButtons footerProps={footerProps} testID={testID} />
          ) : (
            <FooterSlots
              FooterButtonComponents={FooterButtonComponents}
              footerButtonsAlignment={footerButtonsAlignment}
            />
          )}
        </FooterContainer>
      )}
    </BaseModal>
  );
}
