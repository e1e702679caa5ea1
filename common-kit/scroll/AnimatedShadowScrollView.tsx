import { getStaticTestIdProps } from '@tolvar/design-system';
import type { ComponentProps, ReactNode } from 'react';
import { ScrollView } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import { SCROLL_EVENT_THROTTLE } from '../constants';
import { ShadowBox } from './ShadowBox';
import { useAnimatedShadowContainer } from './useShadowController';

type PlatformProps = ComponentProps<typeof ScrollView>;

export type AnimatedShadowScrollViewProps = Omit<PlatformProps, 'ref'> & {
  HeaderComponent?: ReactNode;
  FooterComponent?: ReactNode;
  scrollViewRef?: PlatformProps['ref'];
  scrollY?: SharedValue<number>;
  /** Accepted from older callers and ignored. */
  borderRadius?: number;
};

/** Header, shadowed content and footer, one below the other in the parent. */
export function AnimatedShadowScrollView({
  HeaderComponent,
  FooterComponent,
  children,
  scrollViewRef,
  testID,
  onScroll,
  onLayout,
  onContentSizeChange,
  borderRadius: _,
  scrollY,
  ...props
}: AnimatedShadowScrollViewProps) {
  const shadows = useAnimatedShadowContainer({ scrollY, onScroll, onLayout, onContentSizeChange });
  return (
    <>
      {HeaderComponent}
      <ShadowBox scrollY={shadows.scrollY} endOffset={shadows.endOffset}>
        <ScrollView
          {...props}
          ref={scrollViewRef}
          onScroll={shadows.onContentScroll}
          scrollEventThrottle={SCROLL_EVENT_THROTTLE}
          onLayout={shadows.onLayoutInner}
          onContentSizeChange={shadows.onContentSizeChange}
          keyboardShouldPersistTaps="handled"
          {...(testID ? getStaticTestIdProps(testID) : undefined)}
        >
          {children}
        </ScrollView>
      </ShadowBox>
      {FooterComponent}
    </>
  );
}
