import { Box, HighlightText, ScrollView, TypographyBox } from '@tolvar/common-kit';
import { AccountLabelsSize } from '@tolvar/common-kit/account-names';
import { AccountFormatTypes } from '@tolvar/common-kit/accounts';
import { InfoItem } from '@tolvar/common-kit/rows';
import { Button, Chip, InteractiveIcon } from '@tolvar/design-system';
import { FormattedAccountName } from '../../accounts/names/FormattedAccountName';
import { MessageBox } from '../../components/kit/MessageBox';
import { LOCALES, t, textOf } from '../../locales/keys';
import { OrderEntryModalWrapper } from '../frame/OrderEntryModalWrapper';
import {
  orderEntryAvailableDuration,
  orderEntryAvailableType,
  orderEntryBaseLocale,
} from '../state/SharedOrderEntryProps';
import { ExtendedHourBanner, GtemBanner } from './ExtendedHoursBanners';
import { baseId, ORDER_ENTRY_REVIEW_ID as ID } from './ids';
import { OrderReviewHeader } from './OrderReviewHeader';
import { ReviewOrderCalculations } from './ReviewOrderCalculations';
import { styles } from './styles';
import { useExtendedHoursDialogs } from './useExtendedHoursDialogs';
import { useOrderReview } from './useOrderReview';

const baseLocale = orderEntryBaseLocale.reviewOrder;

type Review = ReturnType<typeof useOrderReview>;

/** The last look at an order before it is sent. */
export function OrderReview() {
  const review = useOrderReview();
  const { colors, account, quoteDetails, orderImpactData, submitButton } = review;
  return (
    <OrderEntryModalWrapper
      isLoading={review.isLoading}
      HeaderComponent={
        <OrderReviewHeader
          action={orderImpactData?.clientSideAction}
          quantity={orderImpactData?.quantity}
          price={orderImpactData?.price}
        />
      }
    >
      <Box flex={1} bg={colors.background}>
        <ScrollView
          ref={review.scrollViewRef}
          staticTestId={ID.SCROLL_VIEW}
          contentContainerStyle={{ padding: 24 }}
        >
          <TypographyBox variant="BodyM" testID={ID.ORDER_LABEL}>
            {t(baseLocale.orderText)}
          </TypographyBox>
          <GtemBanner />
          <ExtendedHourBanner />
          <InfoItem
            testID={ID.DURATION}
            label={t(baseLocale.orderDuration)}
            labelSuffix={<DurationInfo {...review} />}
            ItemComponent={<Duration {...review} />}
          />
          <InfoItem
            testID={ID.FROM_ACCOUNT}
            label={t(orderEntryBaseLocale.account)}
            ItemComponent={
              <FormattedAccountName
                account={account}
                type={AccountFormatTypes.Compact}
                textSize={AccountLabelsSize.HighlightedTiny}
                alignLabels="flex-end"
                staticId={ID.ORDER_ACCOUNT}
              />
            }
          />
          {!!quoteDetails?.currency && orderImpactData && (
            <ReviewOrderCalculations
              orderImpactData={orderImpactData}
              currencyCode={quoteDetails.currency}
              parentId={baseId}
            />
          )}
          {review.warnings.map((text) => (
            <MessageBox key={text} type="warning" content={text} mt={24} testID={ID.UNCONFIRMED} />
          ))}
          <Rejection {...review} />
        </ScrollView>
        <Box px={24} pt={8} pb={review.bottomInset}>
          <Button
            title={submitButton.title}
            onPress={submitButton.onPress}
            isDisabled={review.nextButtonDisabled}
            readFirst="order"
            testID={submitButton.staticTestId}
          />
          <HighlightText
            variant="Note"
            color={colors.textSecondary}
            textAlign="center"
            mt={12}
            highlightConfig={review.disclaimerHighlightConfig}
            testID={ID.TRADING_OPTIONS}
          >
            {t(baseLocale.disclaimer, { learnMoreText: t(LOCALES.common.learnMore) })}
          </HighlightText>
        </Box>
      </Box>
    </OrderEntryModalWrapper>
  );
}

/** Market orders are for the day, others for as long as the client likes. */
function Duration({ editState, orderDurationsOptions, onSetOrderDuration }: Review) {
  const duration = editState?.duration;
  if (editState?.type === orderEntryAvailableType.Market) {
    return (
      <TypographyBox variant="Cta2" testID={ID.DURATION_PICKER}>
        {duration ? textOf(baseLocale.durations, duration, duration) : '--'}
      </TypographyBox>
    );
  }
  return (
    <Chip
      variant="DropDown"
      styleType="Text"
      value={duration}
      options={orderDurationsOptions}
      onOptionPress={onSetOrderDuration}
      withCustomOptions={false}
      dropMenuPresentationMode="RNPopUpMenu"
      dropMenuKeyboardShouldPersistTaps="always"
      containerStyle={styles.chip}
      testID={ID.DURATION_PICKER}
    />
  );
}

function DurationInfo({ editState, isGtemOrder, isCanadianExtendedHours }: Review) {
  const { onOpenGTEMOrdersDialog, onOpenCanadianExtendedHoursDialog } = useExtendedHoursDialogs();
  const isDay = editState?.duration === orderEntryAvailableDuration.Day;
  if (!isGtemOrder && !(isDay && isCanadianExtendedHours)) return null;
  return (
    <Box ml={8}>
      <InteractiveIcon
        iconName="infoOutline"
        onPress={isGtemOrder ? onOpenGTEMOrdersDialog : onOpenCanadianExtendedHoursDialog}
        testID={ID.ORDER_DURATION_INFO}
      />
    </Box>
  );
}

function Rejection({ colors, error, isShortSellError, isInsufficientError, ...links }: Review) {
  if (!isShortSellError && !error) return null;
  const { title, insufficientTitle, description, korvane } = baseLocale.orderRejected;
  return (
    <MessageBox
      type="error"
      iconName="errorOutline"
      verticalPaddingVariant="large"
      mt={24}
      testID={baseId}
    >
      <Box flex={1}>
        <TypographyBox variant="Cta2" color={colors.red.lvl5} testID={ID.HIGHLIGHTED_ERROR_TITLE}>
          {t(isInsufficientError ? insufficientTitle : title)}
        </TypographyBox>
        <HighlightText
          variant="BodyS"
          color={colors.red.lvl5}
          highlightConfig={
            isInsufficientError
              ? links.insufficientErrorHighlightConfig
              : links.errorHighlightConfig
          }
          testID={ID.HIGHLIGHTED_ERROR}
        >
          {error || t(description, { korvane: t(korvane) })}
        </HighlightText>
      </Box>
    </MessageBox>
  );
}
