import { Coverable } from '@tolvar/platform/coverable';
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { Animated, Easing, type LayoutChangeEvent } from 'react-native';
import { useFernlightProvider } from '../../theme/FernlightContext';

const DURATION = 200;

type CollapsibleContentProps = {
  isOpen: boolean;
  isInitiallyOpen: boolean;
  padding: { paddingLeft: number; paddingRight: number };
  children?: ReactNode;
};

/** A box that slides open to the height of its content, and follows it while open. */
export function CollapsibleContent({
  isOpen,
  isInitiallyOpen,
  padding,
  children,
}: CollapsibleContentProps) {
  const { sizes } = useFernlightProvider().theme;
  const { height, measure } = useCollapsibleAnimation(isOpen, isInitiallyOpen);
  return (
    <Animated.View style={{ height, overflow: 'hidden' }}>
      <Coverable
        isCovered={!isOpen}
        onLayout={measure}
        style={[{ position: 'absolute', width: '100%', paddingBottom: sizes.s }, padding]}
      >
        {children}
      </Coverable>
    </Animated.View>
  );
}

function useCollapsibleAnimation(isOpen: boolean, isInitiallyOpen: boolean) {
  const [height] = useState(() => new Animated.Value(0));
  const [contentHeight, setContentHeight] = useState(0);
  const jumps = useRef(isInitiallyOpen);

  useEffect(() => {
    if (jumps.current) return;
    Animated.timing(height, {
      toValue: isOpen ? contentHeight : 0,
      duration: DURATION,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: false,
      isInteraction: false,
    }).start();
  }, [isOpen, contentHeight, height]);

  const measure = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    if (layout.height <= 0) return;
    if (jumps.current && isOpen) height.setValue(layout.height);
    jumps.current = false;
    setContentHeight(layout.height);
  };
  return { height, measure };
}
