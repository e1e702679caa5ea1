import type { PathMapContext, UpdateFieldMapVariation } from '../model/rows';
import type { OrderStateContext } from '../model/types';
import { buildPathMapContext } from './middlewareContext';
import { PATH_MAP_ROWS } from './pathMapRows';
import { createRowMatcher } from './rowMatcher';

const matchRows = createRowMatcher<UpdateFieldMapVariation, PathMapContext>(PATH_MAP_ROWS, [
  'isStateFieldExist',
  'fieldType',
  'isAllOrNoneTrue',
  'openLegStatus',
  'isOrderTypeAllowed',
  'isCurrentSymbolExist',
  'isStatusNotModifiable',
  'isValidStrategy',
  'isStateFieldReadOnly',
  'allLegsIsRemoved',
]);

/** The fields whose rules depend on what changed, each once. */
export function mapChanges(context: OrderStateContext, changedPaths: readonly string[]): string[] {
  const result = new Set<string>();
  for (const path of changedPaths) {
    const rowContext = buildPathMapContext(path, context);

    const paths = new Set<string>();
    for (const row of matchRows(rowContext)) {
      for (const found of row.renderFn([...paths], rowContext) ?? []) paths.add(found);
    }
    for (const found of paths) result.add(found);
  }
  return [...result];
}
