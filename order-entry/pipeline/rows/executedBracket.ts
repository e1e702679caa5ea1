import { buildHeldPriceTypeRules } from '../../bracket/legFieldRules';
import type { FieldMiddlewareVariation } from '../../model/rows';

const PRICE_TYPES = [
  ['profit', 'limitPriceType'],
  ['loss', 'stopPriceType'],
  ['loss', 'limitPriceType'],
] as const;

/** A leg that is sent whole has these rules rebuilt apart from its others. */
export const ExecutedBracketMiddlewareVariations: readonly FieldMiddlewareVariation[] =
  PRICE_TYPES.map(([leg, field]) => ({
    case: 'hold an exit leg to plain prices once the main order has executed',
    decl: { path: `${leg}.${field}`, isModify: true, final: true },
    renderFn: (_, { mainOrderStateData, mainOrderModifyData }) =>
      mainOrderModifyData?.[leg]?.status
        ? buildHeldPriceTypeRules(leg, field, mainOrderStateData, mainOrderModifyData)
        : undefined,
  }));
