import { useAnalytics, useAnalyticsV2 } from '@tolvar/app';
import {
  useAppTheme,
  useInAppBrowser,
  useMount,
  useReachedEnd,
  useSafeBoxInsets,
} from '@tolvar/common-kit';
import { type ComponentRef, useRef } from 'react';
import type { ScrollView } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { useModalScreen, useParams } from '../../model/navigation';
import { ModalRoute } from '../../model/routes';
import { GACustomScreenNames } from '../../model/screenNames';
import { acceptTipRanksDisclaimerAgreement } from '../../stock-analysis/api';
import { useAppDispatch } from '../../store/hooks';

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
  const { colors } = useAppTheme();
  const { bottom: bottomInset } = useSafeBoxInsets();
  const dispatch = useAppDispatch();
  const { agreementType, onAccept } = useParams(ModalRoute.TipRanksAgreement);
  const { closeModal } = useModalScreen();
  const { onLogEvent, onLogScreenView } = useAnalyticsV2();
  const { onLogLinkClickInAppEvent } = useAnalytics();
  const { openInAppBrowser } = useInAppBrowser();
  const { view, acceptance } = ANALYTICS[agreementType];
  const viewRef = useRef<ComponentRef<typeof ScrollView>>(null);
  const scrollY = useSharedValue(0);
  const { reachedEnd, scrollProps } = useReachedEnd();
  useMount(() => void onLogScreenView(view.name, { category: view.category }));

  return {
    colors,
    bottomInset,
    closeModal,
    viewRef,
    scrollY,
    scrolledDown: reachedEnd,
    scrollProps,
    onScrollDown: () => viewRef.current?.scrollToEnd(),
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
