import { ValueHelper } from '../helpers/ValueHelper';
import type {
  FieldValidator,
  OrderEntryFieldRule,
  OrderStateContext,
  ValidationError,
} from '../model/types';
import { fieldError } from './fieldError';
import { getPlacedValue } from './placedOrder';

export class OEEnumValidator implements FieldValidator {
  constructor(protected readonly rule: OrderEntryFieldRule) {}

  doValidate(fieldName: string, value: unknown, context: OrderStateContext): ValidationError[] {
    if (this.rule.readOnly && this.isEnumFieldChangedOrSet(context.isModifyOrder, value)) {
      return fieldError(fieldName, 'IS_READ_ONLY', value);
    }
    return this.validateNoReadOnly(fieldName, value, context);
  }

  /** A new order has nothing to differ from: there the only options of a read-only field are its value. */
  protected isEnumFieldChangedOrSet(isModifyOrder: boolean, value: unknown): boolean {
    if (!ValueHelper.hasDefinedValue(value)) return false;
    const { initialValue } = this.rule;
    if (isModifyOrder && ValueHelper.hasDefinedValue(initialValue)) return value !== initialValue;
    return !this.isOption(value);
  }

  protected isEnumFieldChangedStrict(isModifyOrder: boolean, value: unknown): boolean {
    return isModifyOrder && value !== this.rule.initialValue;
  }

  protected validateNoReadOnly(
    fieldName: string,
    value: unknown,
    context: OrderStateContext,
  ): ValidationError[] {
    if (!ValueHelper.hasDefinedValue(value)) {
      return this.rule.required ? fieldError(fieldName, 'IS_REQUIRED', value) : [];
    }
    // What the order was placed with can always be sent back, even if it is no longer offered.
    if (this.isOption(value) || value === getPlacedValue(fieldName, context)) return [];
    return fieldError(fieldName, 'NOT_ALLOWED', value);
  }

  protected isOption(value: unknown): boolean {
    return this.rule.options?.some((option) => option === value) ?? true;
  }
}
