import { BracketOrderFieldBuilder } from '../bracket/BracketOrderFieldBuilder';
import { ModifyOrderFieldBuilder } from '../fields/ModifyOrderFieldBuilder';
import { OrderFieldBuilder } from '../fields/OrderFieldBuilder';
import { PartialModifyOrderFieldBuilder } from '../fields/PartialModifyOrderFieldBuilder';
import { Status } from '../model/enums';
import type { OrderEntryErrors, OrderEntryFields, OrderEntrySymbol } from '../model/types';
import { BracketOrderHelper } from '../status/BracketOrderHelper';
import type { BracketStatusGlobalValidator } from '../status/BracketStatusGlobalValidator';
import { writeFieldErrors } from './fieldErrors';
import { OrderBuilder } from './OrderBuilder';

/** An order for one security, with or without exit legs. */
export abstract class SingleOrderBuilder extends OrderBuilder {
  override getDefaultFields(symbol: OrderEntrySymbol | null | undefined): OrderEntryFields {
    const { modifyOrderData, stateManager } = this;
    const orderMode = this.getOrderMode();
    if (!this.isModify || !modifyOrderData) {
      return new OrderFieldBuilder(symbol, orderMode, stateManager).buildDefaultFields();
    }
    const FieldBuilder =
      modifyOrderData.status === Status.Partial
        ? PartialModifyOrderFieldBuilder
        : ModifyOrderFieldBuilder;
    return BracketOrderHelper.isBracketOrder(modifyOrderData, true)
      ? new BracketOrderFieldBuilder(
          symbol,
          orderMode,
          modifyOrderData,
          stateManager,
          FieldBuilder,
        ).buildDefaultFields()
      : new FieldBuilder(symbol, orderMode, modifyOrderData, stateManager).buildDefaultFields();
  }

  override buildFieldErrors(
    fieldName: string,
    _status: BracketStatusGlobalValidator,
    errors: OrderEntryErrors,
  ) {
    writeFieldErrors(fieldName, this.currentContext, errors);
  }
}
