import { BracketFieldBuilder } from '../../bracket/BracketFieldBuilder';
import { FieldBuilder } from '../../fields/FieldBuilder';
import { Status } from '../../model/enums';
import type { FieldMiddlewareVariation } from '../../model/rows';

export const ExecutedBracketMiddlewareVariations: readonly FieldMiddlewareVariation[] = [
  {
    // Also when the leg is sent whole, which rebuilds the rule apart from the leg.
    case: 'hold a profit to a plain price once the main order has executed',
    decl: { path: 'profit.limitPriceType', isModify: true, final: true },
    renderFn: (_, { mainOrderStateData, mainOrderModifyData }) =>
      mainOrderStateData.status === Status.Executed && mainOrderModifyData?.profit?.status
        ? BracketFieldBuilder.buildLegPriceTypeRules(
            {
              required: true,
              readOnly: true,
              initialValue: mainOrderModifyData.profit.limitPriceType,
            },
            FieldBuilder.getFilterPriceTypeAbsolute(),
          )
        : undefined,
  },
];
