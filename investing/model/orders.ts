export const orderAction = {
  BTC: 'BTC',
  BTO: 'BTO',
  Buy: 'Buy',
  Cover: 'Cover',
  Sell: 'Sell',
  Short: 'Short',
  STC: 'STC',
  STO: 'STO',
} as const;

export const orderDuration = {
  Day: 'Day',
  FOK: 'FillOrKill',
  GTC: 'GoodTillCanceled',
  GTD: 'GoodTillDate',
  GTEM: 'GoodTillExtendedDay',
  IOC: 'ImmediateOrCancel',
} as const;

export const orderType = {
  Limit: 'Limit',
  LimitOnClose: 'LimitOnClose',
  LimitOnOpen: 'LimitOnOpen',
  Market: 'Market',
  Stop: 'Stop',
  StopLimit: 'StopLimit',
  TrailingStopInDollar: 'TrailingStopInDollar',
  TrailingStopInPercentage: 'TrailingStopInPercentage',
  TrailingStopLimitInDollar: 'TrailingStopLimitInDollar',
  TrailingStopLimitInPercentage: 'TrailingStopLimitInPercentage',
} as const;

export const orderStatus = {
  Accepted: 'Accepted',
  Activated: 'Activated',
  CancelPending: 'CancelPending',
  Canceled: 'Canceled',
  Conditional: 'Conditional',
  Contingent: 'Contingent',
  Executed: 'Executed',
  Expired: 'Expired',
  Failed: 'Failed',
  Partial: 'Partial',
  PartialCanceled: 'PartialCanceled',
  Pending: 'Pending',
  Queued: 'Queued',
  Rejected: 'Rejected',
  ReplacePending: 'ReplacePending',
  Replaced: 'Replaced',
  RiskReview: 'RiskReview',
  Stopped: 'Stopped',
  Suspended: 'Suspended',
  Triggered: 'Triggered',
  UnsolicitedCancelled: 'UnsolicitedCancelled',
} as const;

export const orderQuantityMode = { Dollar: 'Dollar', Quantity: 'Quantity' } as const;

/** What this app's own order entry offers of all that an order can be. */
export const orderEntryAvailableType = { Market: 'Market', Limit: 'Limit' } as const;
export const orderEntryAvailableAction = { Buy: 'Buy', Sell: 'Sell' } as const;
export const orderEntryAvailableDuration = {
  GTC: 'GoodTillCanceled',
  Day: 'Day',
  GTEM: 'GoodTillExtendedDay',
} as const;
export const orderEntryAvailableQuantityMode = { Quantity: 'Quantity', Dollar: 'Dollar' } as const;

export const amplitudeOrderDuration = {
  GoodTillCanceled: 'GTC',
  Day: 'Day',
  GoodTillExtendedDay: 'GTEM',
} as const;
