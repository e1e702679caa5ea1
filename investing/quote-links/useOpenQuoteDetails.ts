import { useModalScreen } from '@tolvar/common-kit';
import { useCallback } from 'react';
import { ModalRoute } from '../model/routes';

export type QuoteDetailsParams = {
  symbol?: string;
  securityUuid?: string;
  /** The account for which the client looks at the security. */
  accountUuid?: string;
  /** A managed portfolio holds the security. */
  isSorvPosition?: boolean;
  /** Another quote is in front already, so the new one is drawn at once. */
  isReopen?: boolean;
};

export function useOpenQuoteDetails() {
  const { openModal, closeModal } = useModalScreen();
  const openQuoteDetails = useCallback(
    ({ symbol, securityUuid, accountUuid, isSorvPosition, isReopen }: QuoteDetailsParams) =>
      openModal(ModalRoute.QuoteDetails, {
        symbol,
        securityUuid,
        accountUuid,
        isSorvPosition,
        isReopen,
      }),
    [openModal],
  );
  return { openQuoteDetails, closeModal };
}
