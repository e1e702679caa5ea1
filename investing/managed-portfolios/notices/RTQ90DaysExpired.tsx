import { LOCALES } from '../../locales/keys';
import { useIATranslation } from '../../locales/useIATranslation';
import { useModalScreen } from '../../model/navigation';
import { ModalRoute } from '../../model/routes';
import { PortfolioMessage, type PortfolioMessageProps } from './PortfolioMessage';
import { useLogClick } from './useLogClick';

const texts = LOCALES.modals.portfolio.rtq90DaysExpired;

type Options = {
  accountUuid: string;
  portfolioApplicationUuid?: string;
  isRetakeable?: boolean;
  onOpenNonRetakeableDrawer: () => void;
};

type RTQ90DaysExpiredProps = Options & Pick<PortfolioMessageProps, 'containerStyle'>;

/** The client had 90 days to sign for the portfolio that the answers led to. */
export function RTQ90DaysExpired({ containerStyle, ...options }: RTQ90DaysExpiredProps) {
  const { t, onReviewPress } = useRTQ90DaysExpired(options);
  return (
    <PortfolioMessage
      variant="warning"
      iconName="cautionOutline"
      title={t(texts.title)}
      message={t(texts.description)}
      buttonTitle={t(texts.cta)}
      onPress={onReviewPress}
      containerStyle={containerStyle}
      accountUuid={options.accountUuid}
    />
  );
}

function useRTQ90DaysExpired({
  accountUuid,
  portfolioApplicationUuid,
  isRetakeable = true,
  onOpenNonRetakeableDrawer,
}: Options) {
  const { t } = useIATranslation();
  const { openModal } = useModalScreen();
  const logClick = useLogClick();
  return {
    t,
    onReviewPress() {
      logClick('review_portfolio_warning');
      if (!isRetakeable) return onOpenNonRetakeableDrawer();
      openModal(ModalRoute.ReviewPortfolio, {
        accountUuid,
        portfolioApplicationUuid,
        is90DaysExpired: true,
      });
    },
  };
}
