import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { useAnalyticsV2 } from '@tolvar/app';
import {
  type HighlightEntry,
  useAppTheme,
  useChoice,
  useInAppBrowserV2,
  useMount,
  useSafeBoxInsets,
} from '@tolvar/common-kit';
import type { CurrencyCode } from '@tolvar/common-kit/money';
import type { TextKey } from '@tolvar/common-kit/translation';
import { type ComponentRef, useEffect, useRef } from 'react';
import type { ScrollView } from 'react-native';
import { selectAccount } from '../../accounts/store/selectors';
import { setSelectedAccount } from '../../accounts/store/slice';
import { useDeepLink } from '../../korvane/useDeepLink';
import { LOCALES, t } from '../../locales/keys';
import { INVESTING_LINKS } from '../../model/links';
import { navigate } from '../../model/navigation';
import { ProdRoute } from '../../model/routes';
import { GACustomScreenNames } from '../../model/screenNames';
import { useAppDispatch, useAppSelector } from '../../store/hooks';
import { getOrderImpact } from '../api/api';
import { toRequestError } from '../api/toRequestError';
import { useEstimatedValues } from '../frame/useEstimatedValues';
import { useOERefreshData } from '../frame/useOERefreshData';
import { getReviewedOrder, isUnchanged, type ReviewedOrder } from '../model/orderBody';
import { getPurchaseType } from '../model/orders';
import { useOrderSending } from '../sending/OrderSending';
import {
  orderAction,
  orderEntryAvailableDuration,
  orderEntryAvailableQuantityMode,
  orderEntryBaseLocale,
  useSharedOrderEntryProps,
} from '../state/SharedOrderEntryProps';
import { isValid } from '../validation/findErrors';
import { isPostMarketInCanada } from './extendedHours';
import { ORDER_ENTRY_REVIEW_ID } from './ids';
import { readLinks } from './links';
import { styles } from './styles';
import { useOrderReviewErrors } from './useOrderReviewErrors';
import { useSubmitAnalytics } from './useSubmitAnalytics';

const { reviewOrder: texts } = orderEntryBaseLocale;
const { Day, GTC, GTEM } = orderEntryAvailableDuration;
const DURATIONS = [Day, GTC, GTEM];

const askForImpact = async (order?: ReviewedOrder) => order && getOrderImpact(order);

/** All that the review of an order knows and does. */
export function useOrderReview() {
  const shared = useSharedOrderEntryProps();
  const { state, quoteDetails, quoteMarket, stockOrder, accountBalance } = shared;
  const { editState, isDollarAmountOrder, isEditable, oeLibState, serverState } = state;
  const { isSelling, estimatedTotal } = useEstimatedValues();
  const account = useAppSelector(selectAccount(editState?.accountUuid));
  const { bottom: bottomInset } = useSafeBoxInsets(16);
  useOERefreshData();

  const order = getReviewedOrder(state);
  const impact = useChoice(askForImpact, order, { keepsFormer: true });
  const sending = useOrderSending(order);
  const sendingError = sending.error;
  const impactError = impact.error ? toRequestError(impact.error) : undefined;
  const errors = useOrderReviewErrors({
    orderImpactError: impactError?.message,
    orderImpactErrorCode: impactError?.code,
    orderSubmitError: isEditable ? undefined : sendingError?.message,
    orderSubmitErrorCode: isEditable ? undefined : sendingError?.code,
    orderUpdateError: isEditable ? sendingError?.message : undefined,
    orderUpdateErrorCode: isEditable ? sendingError?.code : undefined,
    isShortOrder: impact.data?.clientSideAction === orderAction.Short,
    isSelling,
  });

  const isInDollars =
    isDollarAmountOrder && editState?.quantityMode === orderEntryAvailableQuantityMode.Dollar;
  const total = isInDollars ? editState?.dollarValue : estimatedTotal;
  const { onTrackSubmitOrder } = useSubmitAnalytics({
    isInDollars,
    total,
    purchaseType:
      editState?.action === orderAction.Buy && accountBalance
        ? getPurchaseType({
            accountBalance,
            currencyCode: quoteDetails.data?.currency as CurrencyCode | undefined,
            estimatedTotal: total,
            selectedAccountDetailType: account?.accountDetailType,
          })
        : undefined,
  });

  const isReady =
    !!order &&
    !!impact.data &&
    !impact.isLoading &&
    !!stockOrder.data &&
    isValid(oeLibState) &&
    !errors.isShortSellError &&
    sendingError?.outcome !== 'refused' &&
    (!isUnchanged(order, serverState) || sending.warnings.length > 0);

  function onSubmit() {
    if (!order || !isReady) return;
    onTrackSubmitOrder();
    sending.send(order);
  }

  const { error, errorHighlightConfig, ...links } = useLinks(errors.error);
  const hasRejection = errors.isShortSellError || !!error;
  const scrollViewRef = useRef<ComponentRef<typeof ScrollView>>(null);
  useEffect(() => {
    if (hasRejection) scrollViewRef.current?.scrollToEnd();
  }, [hasRejection]);
  useViews(isEditable, isSelling, hasRejection);

  const offered = oeLibState?.fields.duration?.options ?? [];
  return {
    colors: useAppTheme().colors,
    scrollViewRef,
    editState,
    account,
    quoteDetails: quoteDetails.data,
    orderImpactData: impact.data,
    orderDurationsOptions: DURATIONS.filter((duration) => offered.includes(duration)).map(
      (duration) => ({ value: duration, label: t(texts.durations[duration]) }),
    ),
    onSetOrderDuration: ({ value }: { value: string }) => shared.setOrderDuration(value),
    isGtemOrder: editState?.duration === GTEM,
    isCanadianExtendedHours: isPostMarketInCanada(quoteDetails.data, quoteMarket.data),
    error,
    warnings: sending.warnings,
    isShortSellError: errors.isShortSellError,
    isInsufficientError: errors.isInsufficientError,
    errorHighlightConfig,
    ...links,
    submitButton: {
      title: t(isEditable ? texts.submitChanges : texts.submitOrder),
      onPress: onSubmit,
      staticTestId: isEditable
        ? ORDER_ENTRY_REVIEW_ID.SUBMIT_CHANGES_BUTTON
        : ORDER_ENTRY_REVIEW_ID.SUBMIT_ORDER_BUTTON,
    },
    nextButtonDisabled: !isReady,
    bottomInset,
    isLoading: sending.isSending || (impact.isLoading && !impact.data),
  };
}

/** What the words of the screen lead to. */
function useLinks(rejection?: string) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const { openInAppBrowser } = useInAppBrowserV2();
  const { onOpenKorvaneMobile } = useDeepLink();
  const { securityUuid, editState } = useSharedOrderEntryProps().state;
  const accountUuid = editState?.accountUuid;
  const style = styles.link;

  function addFunds() {
    if (accountUuid) dispatch(setSelectedAccount(accountUuid));
    const params = { screen: 'DepositMethod', params: { priorPath: 'Order Entry' } };
    navigate(navigation, ProdRoute.HomeStack, { screen: ProdRoute.MoveMoney, params });
  }

  const link = (text: TextKey, onPress: () => void): HighlightEntry => ({
    text: t(text),
    props: { onPress, style },
  });
  const { text, links } = readLinks(rejection ?? '', openInAppBrowser, style);
  const { korvane, addFunds: addFundsText } = texts.orderRejected;
  return {
    error: text || undefined,
    errorHighlightConfig: [
      ...links,
      link(korvane, () => void onOpenKorvaneMobile('quote', { securityUuid, accountUuid })),
    ],
    insufficientErrorHighlightConfig: link(addFundsText, addFunds),
    disclaimerHighlightConfig: link(LOCALES.common.learnMore, () =>
      openInAppBrowser(INVESTING_LINKS.disclosureUrl),
    ),
  };
}

function useViews(isEditable: boolean, isSelling: boolean, hasRejection: boolean) {
  const { onLogScreenView } = useAnalyticsV2();
  const {
    OrderEntryModifyReview,
    OrderEntryBuyReview,
    OrderEntrySellReview,
    OrderEntryBuyError,
    OrderEntrySellError,
  } = GACustomScreenNames;
  const log = (name: string) => onLogScreenView(name, { category: 'trading' });
  useMount(() => {
    const review = isSelling ? OrderEntrySellReview : OrderEntryBuyReview;
    log(isEditable ? OrderEntryModifyReview : review);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: one view for each time that the box appears
  useEffect(() => {
    if (hasRejection) log(isSelling ? OrderEntrySellError : OrderEntryBuyError);
  }, [hasRejection]);
}
