import type { OrderNotModifiable } from '../model/enums';
import type { OrderEntryErrors } from '../model/types';

/** What the statuses of an order under modification say about it. */
export class BracketStatusGlobalValidator {
  constructor(
    private readonly errors: OrderEntryErrors = {},
    readonly notModifiableOrders: readonly OrderNotModifiable[] = [],
    private readonly isWholeOrderLocked: () => boolean = () => false,
  ) {}

  isNotModifiableError(): boolean {
    return this.isWholeOrderLocked();
  }

  getErrorsData(): OrderEntryErrors {
    return this.errors;
  }
}
