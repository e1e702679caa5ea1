import { OrderType, PriceType } from '../model/enums';
import type { OrderEntryFieldRule, ValidatorClass } from '../model/types';
import { OEPriceTypeValidator } from '../validators/OEPriceTypeValidator';
import { FieldBuilder, type OptionFilter } from './FieldBuilder';

const TRAILING: ReadonlySet<string | null | undefined> = new Set([
  OrderType.TrailStop,
  OrderType.TrailStopLimit,
]);

const buildDefaultPriceTypeRulesWithOptions = (
  rule: OrderEntryFieldRule,
  options: readonly PriceType[],
  validatorClass: ValidatorClass = OEPriceTypeValidator,
) => FieldBuilder.buildEnumFieldRules(validatorClass, options, rule);

const buildPriceTypeRules = (
  validatorClass: ValidatorClass,
  rule: OrderEntryFieldRule,
  filter: OptionFilter<PriceType> = () => true,
) =>
  buildDefaultPriceTypeRulesWithOptions(
    rule,
    Object.values(PriceType).filter(filter),
    validatorClass,
  );

export const PriceTypeFieldBuilder = {
  buildPriceTypeRules,
  buildDefaultPriceTypeRulesWithOptions,

  buildDefaultPriceTypeRules: (rule: OrderEntryFieldRule, filter?: OptionFilter<PriceType>) =>
    buildPriceTypeRules(OEPriceTypeValidator, rule, filter),

  /** An order that can't be changed any more keeps its price type; a trailing one takes offsets only. */
  getFilterPriceTypeAllowedOptions(
    orderType: OrderType | null | undefined,
    priceType: PriceType | null | undefined,
    isStatusNotModifiable: boolean,
  ): OptionFilter<PriceType> {
    if (isStatusNotModifiable) return (option) => option === priceType;
    return TRAILING.has(orderType) ? FieldBuilder.getFilterPriceTypeAbsolute(true) : () => true;
  },
};
