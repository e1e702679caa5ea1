import {
  Box,
  type HighlightEntry,
  HighlightText,
  SafeArea,
  ScrollView,
  space,
  TypographyBox,
} from '@tolvar/common-kit';
import { ScrollToErrorContainer } from '@tolvar/common-kit/forms';
import { Button, Divider } from '@tolvar/design-system';
import type { ComponentType, ReactElement, ReactNode, Ref } from 'react';
import {
  KeyboardAvoidingView,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { OaaGenericErrorGate } from '../feedback';
import { OaaHeader, type OaaHeaderProps } from '../header';
import { LOCALES } from '../locales/keys';
import { type BodyRef, FORM_BOX_ID, useOaaBox } from './useOaaBox';

export type OaaBoxProps = {
  children?: ReactNode;
  /** Room above the children. */
  pt?: number;
  /** Short text of the header bar, shown once the large title has scrolled away. */
  header?: string;
  title?: string;
  /** A text, or an element that is drawn as it is. */
  subTitle?: ReactNode;
  /** What the Next button does. */
  handleSubmit?: () => unknown;
  /** What the error's retry does, unless it is the same. */
  onTryAgain?: () => unknown;
  /** Shows the Next button busy, for a save that the screen runs itself. */
  isOnPressLoading?: boolean;
  /** Opens the error whenever it turns true, or is another failure than before. */
  showGenericError?: unknown;
  /** Follows the error's close button. */
  onCloseButtonPress?: () => void;
  ctaLabel?: string;
  nextDisabled?: boolean;
  /** Leaves the note above the buttons. */
  hideBottomButton?: boolean;
  /** In place of both buttons. */
  renderNextButton?: () => ReactElement | null;
  showSecondaryButton?: boolean;
  renderSecondaryButton?: () => ReactNode;
  /** Note above the buttons: a text, or an element that is drawn as it is. */
  bottomSubtitle?: ReactNode;
  bottomSubtitleFontStyle?: TextStyle['fontStyle'];
  bottomSubtitleHighlightConfig?: HighlightEntry[];
  /** A line above a text note. */
  hasBottomDivider?: boolean;
  HeaderComponent?: ComponentType<OaaHeaderProps>;
  onGoBack?: () => void;
  hasBackButton?: boolean;
  hasMenuButton?: boolean;
  showHeaderProgress?: boolean;
  onScroll?: (event: NativeSyntheticEvent<NativeScrollEvent>) => void;
  scrollViewRef?: Ref<BodyRef>;
  customScrollViewStyle?: StyleProp<ViewStyle>;
};

/** The frame of every question: header, scrolling body and Next button. */
export function OaaBox(props: OaaBoxProps) {
  const {
    children,
    pt = space[32],
    header = '',
    title,
    subTitle,
    HeaderComponent = OaaHeader,
    hasBackButton = true,
    hasMenuButton = true,
  } = props;
  const frame = useOaaBox(props);
  const { colors, routeTestId } = frame;

  return (
    <OaaGenericErrorGate
      showGenericError={frame.apiError || props.showGenericError}
      onRetryButtonPress={frame.onRetry}
      onCloseButtonPress={props.onCloseButtonPress}
    >
      <ScrollToErrorContainer scrollViewRef={frame.innerRef}>
        {({ onFindErrorAndScroll }) => (
          <SafeArea bg={colors.background} filterEdges={['bottom']}>
            <HeaderComponent
              parentTestId={routeTestId}
              onGoBack={props.onGoBack}
              hasBackButton={hasBackButton}
              hasMenuButton={hasMenuButton}
              header={header}
              headerVisible={frame.headerVisible}
              showProgress={props.showHeaderProgress}
            />
            <KeyboardAvoidingView
              behavior={frame.IS_IOS ? 'padding' : undefined}
              style={{ flex: 1 }}
            >
              <ScrollView
                ref={frame.innerRef}
                staticTestId={`${routeTestId}${FORM_BOX_ID.SCROLL_VIEW}`}
                keyboardShouldPersistTaps="handled"
                onScroll={frame.handleHeaderVisibility}
                style={props.customScrollViewStyle}
                contentContainerStyle={bodyStyle}
              >
                {title ? (
                  <TypographyBox
                    variant="DisplayS"
                    accessibilityRole="header"
                    testID={`${routeTestId}${FORM_BOX_ID.TITLE}`}
                  >
                    {title}
                  </TypographyBox>
                ) : null}
                {typeof subTitle === 'string' ? (
                  <TypographyBox mt={16} testID={`${routeTestId}${FORM_BOX_ID.SUB_TITLE}`}>
                    {subTitle}
                  </TypographyBox>
                ) : (
                  subTitle
                )}
                <Box pt={pt}>{children}</Box>
                <Box height={frame.nextButtonHeight} />
                <Box
                  style={bottomAreaStyle}
                  pb={frame.bottomInsets}
                  onLayout={frame.onNextButtonLayout}
                >
                  <BottomNote {...props} {...frame} />
                  <BottomButtons
                    {...props}
                    {...frame}
                    onNext={() => {
                      frame.onSubmit();
                      onFindErrorAndScroll();
                    }}
                  />
                </Box>
              </ScrollView>
            </KeyboardAvoidingView>
          </SafeArea>
        )}
      </ScrollToErrorContainer>
    </OaaGenericErrorGate>
  );
}

type Frame = ReturnType<typeof useOaaBox>;

function BottomNote({
  bottomSubtitle,
  bottomSubtitleFontStyle,
  bottomSubtitleHighlightConfig = [],
  hasBottomDivider = false,
  colors,
  routeTestId,
}: OaaBoxProps & Frame) {
  if (typeof bottomSubtitle !== 'string') return bottomSubtitle;
  if (!bottomSubtitle) return null;
  return (
    <>
      {hasBottomDivider && (
        <Box mb={12}>
          <Divider variant="NormalLine" />
        </Box>
      )}
      <HighlightText
        variant="BodyS"
        color={colors.grey.lvl6}
        pb={16}
        fontStyle={bottomSubtitleFontStyle}
        highlightConfig={bottomSubtitleHighlightConfig}
        testID={`${routeTestId}${FORM_BOX_ID.BOTTOM_SUBTITLE}`}
      >
        {bottomSubtitle}
      </HighlightText>
    </>
  );
}

function BottomButtons({
  hideBottomButton = false,
  renderNextButton,
  ctaLabel,
  nextDisabled = false,
  showSecondaryButton = true,
  renderSecondaryButton,
  isProcessed,
  routeTestId,
  t,
  onNext,
}: OaaBoxProps & Frame & { onNext: () => void }) {
  if (hideBottomButton) return null;
  if (renderNextButton) return renderNextButton();
  return (
    <>
      <Button
        title={ctaLabel || t(LOCALES.common.next)}
        loadingLabel={t(LOCALES.common.saving)}
        isLoading={isProcessed}
        isDisabled={nextDisabled || isProcessed}
        onPress={onNext}
        testID={`${routeTestId}${FORM_BOX_ID.NEXT_BUTTON}`}
      />
      {showSecondaryButton && renderSecondaryButton?.()}
    </>
  );
}

const bodyStyle: ViewStyle = { flexGrow: 1, paddingTop: space[24], paddingHorizontal: space[24] };

/** Over the end of the body, which leaves as much room: at the window's edge when the body is short. */
const bottomAreaStyle: ViewStyle = {
  position: 'absolute',
  bottom: 0,
  left: space[24],
  right: space[24],
  paddingTop: 40,
};
