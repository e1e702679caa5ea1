import { ValueHelper } from '../helpers/ValueHelper';
import type { OrderEntryData, OrderStateContext, ValidationError } from '../model/types';
import { fieldError } from '../validators/fieldError';
import { OENumberValidator } from '../validators/OENumberValidator';
import { StrategyUtils } from './StrategyUtils';

/** A strategy is counted in units of its legs: 2 and 4 contracts make 2 of it. */
export const hasGcdError = ({ openQuantity, legs }: OrderEntryData): boolean =>
  ValueHelper.isPositiveIntegerNumber(openQuantity) &&
  openQuantity !== new StrategyUtils().getLegsGreatestCommonDenominator(legs);

/** Checks the quantities of a placed strategy order, which its legs decide. */
export class SONumberValidator extends OENumberValidator {
  override doValidate(
    fieldName: string,
    value: unknown,
    context: OrderStateContext,
  ): ValidationError[] {
    const errors = super.doValidate(fieldName, value, context);
    if (errors.length > 0 || fieldName !== 'openQuantity') return errors;
    const data = context.getStateData();
    // A partly filled order may have come with the quantities that its legs had at first.
    const isAsPlaced = ValueHelper.isIdenticalValue(
      data.legs,
      context.getInitialModifyOrderData()?.legs,
    );
    return !isAsPlaced && hasGcdError(data) ? fieldError(fieldName, 'NOT_ALLOWED', value) : [];
  }
}
