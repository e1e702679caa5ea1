import type { ReactNode, Ref } from 'react';
import { SectionList, type SectionListProps } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import { Box } from '../boxes/Box';
import { SCROLL_EVENT_THROTTLE } from '../constants';
import { ShadowBox } from './ShadowBox';
import { useShadowController } from './useShadowController';

export type AnimatedShadowSectionListProps<Item, Section> = SectionListProps<Item, Section> & {
  ref?: Ref<SectionList<Item, Section>>;
  HeaderComponent?: ReactNode;
  FooterComponent?: ReactNode;
  /** Written by the caller's own `onScroll`. */
  scrollY?: SharedValue<number>;
  /** Accepted from older callers and ignored. */
  borderRadius?: number;
};

export function useAnimatedShadowSectionList(options: Parameters<typeof useShadowController>[0]) {
  const { onContentScroll: _, ...shadows } = useShadowController(options);
  return shadows;
}

export function AnimatedShadowSectionList<Item, Section>({
  HeaderComponent,
  FooterComponent,
  borderRadius: _,
  scrollY,
  onLayout,
  onContentSizeChange,
  ...props
}: AnimatedShadowSectionListProps<Item, Section>) {
  const shadows = useAnimatedShadowSectionList({
    scrollY,
    onLayout: onLayout ?? undefined,
    onContentSizeChange: onContentSizeChange ?? undefined,
  });
  return (
    <Box flexShrink={1} flexGrow={1}>
      {HeaderComponent}
      <ShadowBox scrollY={shadows.scrollY} endOffset={shadows.endOffset}>
        <SectionList
          {...props}
          stickySectionHeadersEnabled={false}
          scrollEventThrottle={SCROLL_EVENT_THROTTLE}
          onLayout={shadows.onLayoutInner}
          onContentSizeChange={shadows.onContentSizeChange}
        />
      </ShadowBox>
      {FooterComponent}
    </Box>
  );
}
