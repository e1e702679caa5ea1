import { DateHelper } from '../helpers/DateHelper';
import { ValueHelper } from '../helpers/ValueHelper';
import type {
  FieldValidator,
  OrderEntryFieldRule,
  OrderStateContext,
  ValidationError,
} from '../model/types';
import { fieldError } from './fieldError';
import { getPlacedValue } from './placedOrder';

export class OEDateValidator implements FieldValidator {
  constructor(protected readonly rule: OrderEntryFieldRule) {}

  doValidate(fieldName: string, value: unknown, context: OrderStateContext): ValidationError[] {
    if (!ValueHelper.hasDefinedValue(value)) {
      return this.rule.required ? fieldError(fieldName, 'IS_REQUIRED', value) : [];
    }
    const day = typeof value === 'string' ? DateHelper.getTrimmedDate(value) : '';
    const placed = getPlacedValue(fieldName, context);
    // The day that the order was placed with may have drifted out of the range since.
    if (typeof placed === 'string' && DateHelper.getTrimmedDate(placed) === day) return [];
    if (this.rule.readOnly) return fieldError(fieldName, 'IS_READ_ONLY', value);
    return this.isAllowed(day) ? [] : fieldError(fieldName, 'NOT_ALLOWED', value);
  }

  private isAllowed(day: string): boolean {
    const { dateRange, weekendIsNotAllowed } = this.rule;
    if (!DateHelper.isValidDate(day)) return false;
    if (weekendIsNotAllowed && isWeekend(day)) return false;
    return !dateRange || (day >= dateRange.min && day <= dateRange.max);
  }
}

const isWeekend = (day: string) => [0, 6].includes(new Date(`${day}T00:00:00Z`).getUTCDay());
