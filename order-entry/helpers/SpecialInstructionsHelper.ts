import type { OrderEntryData } from '../model/types';
import { StatusHelper } from './StatusHelper';

export const SpecialInstructionsHelper = {
  isSpecialInstructionsReadOnly: (modifyData: OrderEntryData | null | undefined) =>
    StatusHelper.isStatusNotModifiable(modifyData?.status),
};
