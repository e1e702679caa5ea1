import { Box, useAppTheme } from '@tolvar/common-kit';
import { Button } from '@tolvar/design-system';
import { LOCALES, t } from '../locales/keys';
import { BannerComponent } from './BannerComponent';
import { useHandleAnnualProfileReview } from './useHandleAnnualProfileReview';

const { pending, inProgress } = LOCALES.banners.annualProfileReview;
const { full, plural } = LOCALES.common.range.day;

type AnnualProfileReviewBannerProps = { daysLeft: number; kycStatus: string };

export function AnnualProfileReviewBanner({ daysLeft, kycStatus }: AnnualProfileReviewBannerProps) {
  const { yellow } = useAppTheme().colors;
  const { onDismiss, onStartReview, isInProgress } = useHandleAnnualProfileReview(kycStatus);
  const texts = isInProgress ? inProgress : pending;
  return (
    <BannerComponent
      type="warning"
      iconName="cautionOutline"
      color={yellow.lvl6}
      header={t(texts.header)}
      message={t(texts.message, { daysLeft, unit: t(daysLeft > 1 ? plural : full) })}
    >
      <Box flexDirection="row" justifyContent="flex-end">
        <Button
          variant="TextSecondary"
          size="small"
          widthSize="padding"
          title={t(LOCALES.common.dismiss)}
          onPress={onDismiss}
        />
        {onStartReview && (
          <Button
            variant="TextPrimary"
            size="small"
            widthSize="padding"
            title={t(texts.review)}
            onPress={onStartReview}
          />
        )}
      </Box>
    </BannerComponent>
  );
}
