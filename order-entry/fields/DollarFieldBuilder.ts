import { OrderConstants } from '../model/constants';
import { Action, QuantityMode, Status } from '../model/enums';
import type { OrderEntryData, OrderEntryFieldRule } from '../model/types';
import { OEDollarValidator } from '../validators/OEDollarValidator';
import { BasicFieldBuilder } from './BasicFieldBuilder';

const buildDefaultDollarRules = (rule?: OrderEntryFieldRule) =>
  BasicFieldBuilder.buildNumberFieldRules(OEDollarValidator, rule);

export const DollarFieldBuilder = {
  buildDefaultDollarRules,

  /** The amount of a fractional order; once partly filled it can only shrink. */
  buildModifyDollarRules({ action, dollarValue, quantityMode, status }: OrderEntryData) {
    const { min, max } = OrderConstants.Dollar;
    const placed = status === Status.Partial ? dollarValue : undefined;
    return buildDefaultDollarRules({
      required: quantityMode === QuantityMode.Dollar,
      hideOnUi: quantityMode !== QuantityMode.Dollar,
      min: action === Action.Sell ? min.Sell : min.Buy,
      max: Math.min(placed ?? max.fractional, max.fractional),
      initialValue: dollarValue,
    });
  },
};
