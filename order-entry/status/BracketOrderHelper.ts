import { ValueHelper } from '../helpers/ValueHelper';
import type { OrderEntryData, OrderStateContext } from '../model/types';

const isChangesInMainOrder = (changes: OrderEntryData) =>
  Object.keys(changes).some((name) => name !== 'profit' && name !== 'loss');

export const BracketOrderHelper = {
  isChangesInMainOrder,

  /** An order placed without exit legs can come with empty records for them. */
  isBracketOrder(data: OrderEntryData | null | undefined, isModify: boolean): boolean {
    const isLeg = isModify ? ValueHelper.isDefinedNonEmptyObject : ValueHelper.isDefinedObject;
    return isLeg(data?.profit) || isLeg(data?.loss);
  },

  isMainOrderReadOnlyFieldChanged(context: OrderStateContext): boolean {
    const fields = context.getStateFields();
    const loaded = new Map<string, unknown>(Object.entries(context.getMainModifyOrderData() ?? {}));
    return Object.entries(context.getIncomingChangesData()).some(
      ([name, value]) =>
        name !== 'profit' &&
        name !== 'loss' &&
        !!fields[name]?.readOnly &&
        !ValueHelper.isIdenticalValue(value, loaded.get(name)),
    );
  },
};
