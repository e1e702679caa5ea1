import { typeRoutes } from '@tolvar/common-kit/navigation';
import type { SignedAgreement } from './agreements/agreements';

/** What each route is opened with. The others need nothing. */
type DetailsParams = {
  InvestingAgreementsModal: { agreementUrl: string };
  InvestingLegacyAgreementsModal: {
    /** Those that were accepted before come first. They only count. */
    agreementsList: readonly SignedAgreement[];
    onAgreementSubmit?: (type: string) => void;
    /** Hears of the last one, once the modal has closed. */
    onAgreementsSectionSubmit?: (type: string) => void;
  };
  ESignDocuments: { onSetESignCompleteStatus: () => void };
  IMASignDocuments: { portfolioApplicationUuid?: string; onIMASignedSuccessfully: () => void };
};

export const { useModalScreen, useParams } = typeRoutes<DetailsParams>();
