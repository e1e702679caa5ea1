import type { QuantityMode } from '../model/enums';
import type { OrderEntryFieldRule } from '../model/types';
import { OEEnumValidator } from '../validators/OEEnumValidator';
import { FieldBuilder } from './FieldBuilder';

export const QuantityModeFieldBuilder = {
  buildDefaultQuantityModeRules: (
    rule: OrderEntryFieldRule = {},
    allowedValues: readonly QuantityMode[] = [],
  ) => FieldBuilder.buildEnumFieldRules(OEEnumValidator, allowedValues, rule),
};
