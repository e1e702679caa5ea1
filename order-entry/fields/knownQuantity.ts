import type { OrderEntryFieldRule } from '../model/types';
import { BasicFieldBuilder } from './BasicFieldBuilder';

/** A quantity that the order carries and nobody edits. */
export const knownQuantity = (
  min: number,
  max: number,
  initialValue?: number | null,
): OrderEntryFieldRule =>
  BasicFieldBuilder.buildDefaultQuantityRules({
    required: true,
    readOnly: true,
    hideOnUi: true,
    min,
    max,
    initialValue,
  });
