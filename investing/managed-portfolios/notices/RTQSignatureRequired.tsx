import { LOCALES } from '../../locales/keys';
import { useIATranslation } from '../../locales/useIATranslation';
import { useModalScreen } from '../../model/navigation';
import { ModalRoute } from '../../model/routes';
import { PortfolioMessage, type PortfolioMessageProps } from './PortfolioMessage';
import { useLogClick } from './useLogClick';

const texts = LOCALES.modals.portfolio.signatureRequired;

type Options = { accountUuid: string; portfolioApplicationUuid?: string };
type RTQSignatureRequiredProps = Options & Pick<PortfolioMessageProps, 'containerStyle'>;

/** The agreement about the portfolio that the answers led to waits for the client. */
export function RTQSignatureRequired({ containerStyle, ...options }: RTQSignatureRequiredProps) {
  const { t, onSignPress } = useRTQSignatureRequired(options);
  return (
    <PortfolioMessage
      variant="warning"
      iconName="cautionOutline"
      title={t(texts.title)}
      message={t(texts.description)}
      buttonTitle={t(texts.cta)}
      onPress={onSignPress}
      containerStyle={containerStyle}
      accountUuid={options.accountUuid}
    />
  );
}

function useRTQSignatureRequired(options: Options) {
  const { t } = useIATranslation();
  const { openModal } = useModalScreen();
  const logClick = useLogClick();
  return {
    t,
    onSignPress() {
      logClick('review_portfolio_warning');
      openModal(ModalRoute.ReviewPortfolio, { ...options, signIMA: true });
    },
  };
}
