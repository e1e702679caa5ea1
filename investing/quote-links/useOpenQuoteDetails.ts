import { useCallback } from 'react';
import { useModalScreen } from '../model/navigation';
import { ModalRoute, type QuoteDetailsParams } from '../model/routes';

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
