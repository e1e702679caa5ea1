import { useAnalytics, useAnalyticsV2 } from '@tolvar/app';
import { useAppTheme, useInAppBrowser, useMount, useSafeBoxInsets } from '@tolvar/common-kit';
import { type ComponentRef, useRef, useState } from 'react';
import type {
  LayoutChangeEvent,
  NativeScrollEvent,
  NativeSyntheticEvent,
  ScrollView,
} from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { useIATranslation } from '../../locales/useIATranslation';
import { useModalScreen, useParams } from '../../model/navigation';
import { ModalRoute } from '../../model/routes';
import { GACustomScreenNames } from '../../model/screenNames';
import { acceptTipRanksDisclaimerAgreement } from '../../stock-analysis/api';
import { useAppDispatch } from '../../store/hooks';

/** So far from the end of the text counts as its end. */
const END_REACHED = 20;

const ANALYTICS = {
  tipRanks: {
    view: { name: GACustomScreenNames.QuoteTipRanksAgreement, category: 'quote' },
    acceptance: { button_name: 'acceptTipranksDisclaimer' },
  },
  trendingStocks: {
    view: { name: GACustomScreenNames.MarketsTipRanksAgreement, category: 'markets' },
    acceptance: {
      button_name: 'acceptTipranksDisclaimer_trendingStocks',
      category: 'markets',
      subcategory: 'trending_stocks',
    },
  },
} as const;

export function useTipRanksAgreement() {
  const { t } = useIATranslation();
  const { colors } = useAppTheme();
  const { bottom: bottomInset } = useSafeBoxInsets();
  const dispatch = useAppDispatch();
  const { agreementType, onAccept } = useParams(ModalRoute.TipRanksAgreement);
  const { closeModal } = useModalScreen();
  const { onLogEvent, onLogScreenView } = useAnalyticsV2();
  const { onLogLinkClickInAppEvent } = useAnalytics();
  const { openInAppBrowser } = useInAppBrowser();
  const { view, acceptance } = ANALYTICS[agreementType];
  useMount(() => void onLogScreenView(view.name, { category: view.category }));

  return {
    t,
    colors,
    bottomInset,
    closeModal,
    ...useReadToEnd(),
    onAccept() {
      void dispatch(acceptTipRanksDisclaimerAgreement());
      closeModal();
      onAccept?.();
      onLogEvent('button_click', acceptance);
    },
    onLinkPress: (address: string) => () => {
      onLogLinkClickInAppEvent(address);
      openInAppBrowser(address);
    },
  };
}

/** Whether the text has been scrolled to its end, which is soon where all of it is in sight. */
function useReadToEnd() {
  const viewRef = useRef<ComponentRef<typeof ScrollView>>(null);
  const scrollY = useSharedValue(0);
  const [scrolledDown, setScrolledDown] = useState(false);
  const place = useRef({ y: 0, height: 0, contentHeight: 0 });

  function look(change: Partial<typeof place.current>) {
    const { y, height, contentHeight } = Object.assign(place.current, change);
    const isMeasured = height > 0 && contentHeight > 0;
    if (isMeasured && height + y >= contentHeight - END_REACHED) setScrolledDown(true);
  }
  return {
    viewRef,
    scrollY,
    scrolledDown,
    onScrollDown: () => viewRef.current?.scrollToEnd(),
    onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
      look({
        y: nativeEvent.contentOffset.y,
        height: nativeEvent.layoutMeasurement.height,
        contentHeight: nativeEvent.contentSize.height,
      }),
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => look({ height: nativeEvent.layout.height }),
    onContentSizeChange: (_: number, contentHeight: number) => look({ contentHeight }),
  };
}
