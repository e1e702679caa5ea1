import { useMemo, useState } from 'react';
import { selectAccountBalances } from '../../balances/data/selectors';
import { useAppSelector } from '../../store/hooks';
import { useEstimatedValues } from '../frame/useEstimatedValues';
import { getTotalBuyingPowerByCurrencyMode } from '../model/currencyModes';
import {
  orderEntryAvailableAction,
  useSharedOrderEntryProps,
} from '../state/SharedOrderEntryProps';
import { findErrors } from './findErrors';
import { getValidationTexts } from './validationTexts';

/** The three inputs of an order, by the names under which they report their focus. */
export const FiledName = {
  DOLLAR: 'dollar',
  QUANTITY: 'quantity',
  LIMIT_PRICE: 'limitPrice',
} as const;

export type FieldName = (typeof FiledName)[keyof typeof FiledName];

/** Whether the order has a certain error, by the error's name. */
export function useFindError() {
  const { state, selectedAccount, quoteDetails } = useSharedOrderEntryProps();
  const { editState, oeLibState, isEditable, isDollarAmountOrder } = state;
  const { estimatedTotal } = useEstimatedValues();
  const balances = useAppSelector(selectAccountBalances(selectedAccount?.key));
  const buyingPower = getTotalBuyingPowerByCurrencyMode(balances, quoteDetails.data?.currency);
  const most =
    editState?.action === orderEntryAvailableAction.Buy ? buyingPower?.amount : undefined;

  return useMemo(() => {
    const isTooMuch = (cost?: number) => most != null && !!cost && (cost > most || most === 0);
    return {
      ...findErrors({ oeLibState, editState, isEditable }),
      isDollarMaximumBuyingPowerExceeded: () =>
        isDollarAmountOrder && isTooMuch(editState?.dollarValue),
      isEstimatedTotalMaxBuyingPowerExceeded: () =>
        !isDollarAmountOrder && isTooMuch(estimatedTotal),
    };
  }, [oeLibState, editState, isEditable, isDollarAmountOrder, estimatedTotal, most]);
}

/** What is wrong with the inputs of an order, as the client reads it under them. */
export function useOrderEntryValidation() {
  const { state } = useSharedOrderEntryProps();
  const { isDollarHasInitialState, isQuantityHasInitialState } = useFindError();
  const [lastFocusedInput, setLastFocusedInput] = useState<FieldName>();
  return {
    ...getValidationTexts({ ...state, filledQuantity: state.serverState?.filledQuantity }),
    lastFocusedInput,
    setLastFocusedInput,
    isDollarHasInitialState,
    isQuantityHasInitialState,
  };
}
