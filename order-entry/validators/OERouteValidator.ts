import { LogHelper } from '../helpers/LogHelper';
import { QuantityModeHelper } from '../helpers/QuantityModeHelper';
import { RoutingHelper } from '../helpers/RoutingHelper';
import { SymbolHelper } from '../helpers/SymbolHelper';
import { LogLevel } from '../model/enums';
import type { OrderEntrySymbol, OrderStateContext, ValidationError } from '../model/types';
import { fieldError } from './fieldError';
import { OEEnumValidator } from './OEEnumValidator';

export class OERouteValidator extends OEEnumValidator {
  override doValidate(
    fieldName: string,
    value: unknown,
    context: OrderStateContext,
  ): ValidationError[] {
    const { isModifyOrder, symbol } = context;
    const isFixed = isModifyOrder || QuantityModeHelper.isFractional(context.getStateData());
    const isBreach = isFixed && this.isEnumFieldChangedOrSet(isModifyOrder, value);
    LogHelper.log(`OERouteValidator > validating routing field: ${fieldName}`, LogLevel.VERBOSE, {
      value,
      rules: this,
    });

    if (!isRoutable(symbol)) return [];
    if (this.rule.readOnly && isBreach) return fieldError(fieldName, 'IS_READ_ONLY', value);
    return this.validateNoReadOnly(fieldName, value, context);
  }
}

const isRoutable = (symbol: OrderEntrySymbol | null | undefined) =>
  !!symbol &&
  SymbolHelper.isValidListingMarket(symbol) &&
  RoutingHelper.isRouteAllowed(symbol) &&
  RoutingHelper.isSubRouteAllowed(symbol);
