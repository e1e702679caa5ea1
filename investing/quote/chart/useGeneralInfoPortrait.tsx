import { useAnalyticsV2 } from '@tolvar/app';
import type { QuoteDetailsDTO } from '../../market-data/replies';
import { useModalScreen } from '../../model/navigation';
import { ModalRoute } from '../../model/routes';
import { quotesPortraitDurations } from './constants';
import { GeneralInfoLandscape } from './GeneralInfoLandscape';
import { useGeneralInfo } from './useGeneralInfo';

type Options = {
  symbol?: string;
  securityUuid?: string;
  data?: QuoteDetailsDTO;
  setSwipeState: (isEnabled: boolean) => void;
};

export function useGeneralInfoPortrait({ symbol, securityUuid, data, setSwipeState }: Options) {
  const { openModal } = useModalScreen();
  const { onLogEvent } = useAnalyticsV2();
  const info = useGeneralInfo(
    securityUuid,
    quotesPortraitDurations,
    data,
    setSwipeState,
    { useExtendedHours: true },
    symbol,
  );
  return {
    ...info,
    openFullScreen() {
      onLogEvent('tolvarmobile_interaction', {
        action: 'click',
        field_name: 'quote_chart_full_screen',
      });
      openModal(ModalRoute.FullScreen, {
        renderContent: () => <GeneralInfoLandscape securityUuid={securityUuid} quote={data} />,
      });
    },
  };
}
