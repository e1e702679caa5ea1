import { OrderEntryObjectType, PriceType } from '../model/enums';
import type { OrderEntryFieldRule, ValidatorClass } from '../model/types';

/** Tells which members of an enumeration a rule offers. */
export type OptionFilter<T> = (value: T) => boolean;

export type PriceTypeParams = {
  params?: OrderEntryFieldRule;
  filterFn?: OptionFilter<PriceType>;
};

export const FieldBuilder = {
  buildEnumFieldRules<T extends string>(
    validatorClass: ValidatorClass,
    options: readonly T[],
    rule: OrderEntryFieldRule = {},
  ): OrderEntryFieldRule {
    return { ...rule, type: OrderEntryObjectType.Enum, validatorClass, options: [...options] };
  },

  /** Plain prices alone; for a trailing order, whose price follows the market, the offsets alone. */
  getFilterPriceTypeAbsolute(isTrailing = false): OptionFilter<PriceType> {
    return (priceType) => (priceType === PriceType.AbsoluteValue) !== isTrailing;
  },

  getReadOnlyPriceTypeParams(
    initialValue: PriceType | null | undefined,
    readOnly: boolean,
  ): PriceTypeParams {
    return {
      params: { readOnly },
      filterFn: readOnly ? (priceType) => priceType === initialValue : undefined,
    };
  },
};
