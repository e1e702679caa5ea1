import {
  disableCanadianExtendedHoursBanner,
  disableGtemBanner,
  selectCanadianExtendedHoursBannerEnabled,
  selectGtemBannerEnabled,
  useAnalyticsV2,
} from '@tolvar/app';
import { Box, type HighlightEntry, HighlightText, useAppTheme } from '@tolvar/common-kit';
import { InteractiveIcon } from '@tolvar/design-system';
import { useEffect } from 'react';
import { MessageBox } from '../../components/kit/MessageBox';
import { LOCALES, t } from '../../locales/keys';
import { GACustomScreenNames } from '../../model/screenNames';
import { useAppDispatch, useAppSelector } from '../../store/hooks';
import { orderEntryBaseLocale, useSharedOrderEntryProps } from '../state/SharedOrderEntryProps';
import { isPostMarketInCanada } from './extendedHours';
import { useExtendedHoursDialogs } from './useExtendedHoursDialogs';

export const ORDER_ENTRY_REVIEW_GTEM_ID = {
  BANNER: 'order-entry-review-gtem-banner',
  BANNER_TEXT: 'order-entry-review-gtem-banner-text',
  CLOSE_BANNER: 'order-entry-review-gtem-close-banner',
} as const;

export const ORDER_ENTRY_REVIEW_EXTENDED_HOUR_ID = {
  BANNER: 'order-entry-review-extended-hour-banner',
  BANNER_TEXT: 'order-entry-review-extended-hour-banner-text',
  CLOSE_BANNER: 'order-entry-review-extended-hour-close-banner',
} as const;

const { gtemBannerText, canadianExtendedHoursBannerText } = orderEntryBaseLocale.reviewOrder;

const toLearnMore = (onPress: () => void): HighlightEntry => ({
  text: t(LOCALES.common.learnMore),
  props: { onPress },
});

/** Logs a view each time that something comes into sight within a screen. */
function useViewOf(screenName: string, isShown: boolean) {
  const { onLogScreenView } = useAnalyticsV2();
  // biome-ignore lint/correctness/useExhaustiveDependencies: a view is logged when it appears, and for nothing else
  useEffect(() => {
    if (isShown) onLogScreenView(screenName, { category: 'trading' });
  }, [isShown]);
}

export function useGtemBanner() {
  const { colors } = useAppTheme();
  const dispatch = useAppDispatch();
  const { quoteDetails } = useSharedOrderEntryProps();
  const { onOpenExtendedHoursDialog } = useExtendedHoursDialogs();
  const isEnabled = useAppSelector(selectGtemBannerEnabled);
  const showGtemBanner = !!isEnabled && !!quoteDetails.data?.isGtemAllowed;
  useViewOf(GACustomScreenNames.OrderEntryReviewGTEMExt, showGtemBanner);
  return {
    showGtemBanner,
    colors,
    highlightConfig: toLearnMore(onOpenExtendedHoursDialog),
    onDisableGtemBanner: () => dispatch(disableGtemBanner()),
  };
}

/** The security also trades outside regular hours. */
export function GtemBanner() {
  const { showGtemBanner, highlightConfig, onDisableGtemBanner } = useGtemBanner();
  if (!showGtemBanner) return null;
  return (
    <Banner
      iconName="errorOutline"
      text={t(gtemBannerText)}
      highlightConfig={highlightConfig}
      onClose={onDisableGtemBanner}
      ids={ORDER_ENTRY_REVIEW_GTEM_ID}
    />
  );
}

export function useExtendedHourBanner() {
  const { colors } = useAppTheme();
  const dispatch = useAppDispatch();
  const { quoteDetails, quoteMarket } = useSharedOrderEntryProps();
  const { onOpenCanadianExtendedHoursDialog } = useExtendedHoursDialogs();
  const isEnabled = useAppSelector(selectCanadianExtendedHoursBannerEnabled);
  const showCanadianExtendedHoursBanner =
    !!isEnabled && isPostMarketInCanada(quoteDetails.data, quoteMarket.data);
  useViewOf(GACustomScreenNames.OrderEntryReviewCAExt, showCanadianExtendedHoursBanner);
  return {
    showCanadianExtendedHoursBanner,
    colors,
    highlightConfig: toLearnMore(onOpenCanadianExtendedHoursDialog),
    quoteDetails,
    onDisableCanadianExtendedHoursBanner: () => dispatch(disableCanadianExtendedHoursBanner()),
  };
}

/** The exchange has closed, and the security still trades at its closing price. */
export function ExtendedHourBanner() {
  const { quoteDetails, ...banner } = useExtendedHourBanner();
  if (!banner.showCanadianExtendedHoursBanner) return null;
  return (
    <Banner
      text={t(canadianExtendedHoursBannerText, { symbol: quoteDetails.data?.symbol || '--' })}
      highlightConfig={banner.highlightConfig}
      onClose={banner.onDisableCanadianExtendedHoursBanner}
      ids={ORDER_ENTRY_REVIEW_EXTENDED_HOUR_ID}
    />
  );
}

type BannerProps = {
  iconName?: string;
  text: string;
  highlightConfig: HighlightEntry;
  onClose: () => void;
  ids: { BANNER: string; BANNER_TEXT: string; CLOSE_BANNER: string };
};

const Banner = ({ iconName, text, highlightConfig, onClose, ids }: BannerProps) => (
  <MessageBox iconName={iconName} verticalPaddingVariant="large" mt={16} testID={ids.BANNER}>
    <Box flex={1} flexDirection="row" alignItems="flex-start">
      <Box flex={1} mr={8}>
        <HighlightText variant="BodyS" highlightConfig={highlightConfig} testID={ids.BANNER_TEXT}>
          {text}
        </HighlightText>
      </Box>
      <InteractiveIcon iconName="clear" onPress={onClose} testID={ids.CLOSE_BANNER} />
    </Box>
  </MessageBox>
);
