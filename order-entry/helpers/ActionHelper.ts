import { Action } from '../model/enums';

export const ActionHelper = {
  isActionValue: (value: unknown): value is Action => value === Action.Buy || value === Action.Sell,
  reverseAction: (action: Action): Action => (action === Action.Buy ? Action.Sell : Action.Buy),
};
