import { ValueHelper } from '../helpers/ValueHelper';
import {
  OrderAttachmentMode,
  OrderNotModifiable,
  Status,
  StatusNotModifiable,
} from '../model/enums';
import { ErrorMessage } from '../model/errorCodes';
import type {
  BracketLegKey,
  OrderEntryData,
  OrderEntryErrors,
  OrderEntryFieldRule,
  OrderStateContext,
} from '../model/types';
import { BracketOrderHelper } from './BracketOrderHelper';
import { BracketStatusGlobalValidator } from './BracketStatusGlobalValidator';
import { StatusValidationHelper } from './StatusValidationHelper';
import {
  OrderStatusAllowedLegRules,
  type OrderStatusNotModifiableRule,
  OrderStatusNotModifiableRules,
  type StatusSet,
} from './statusRules';

type MaybeStatus = Status | null | undefined;

const LEGS: readonly BracketLegKey[] = ['profit', 'loss'];
const QUEUED_LEG_BLOCKERS: readonly MaybeStatus[] = [
  Status.Executed,
  Status.Partial,
  Status.PartialCanceled,
  Status.Accepted,
];

const contains = (set: StatusSet | undefined, status: unknown) =>
  typeof status === 'string' && !!set && Object.hasOwn(set, status);

function isStatusValid(
  modifyData: OrderEntryData | null | undefined,
  changes: OrderEntryData,
  statusRule: OrderEntryFieldRule | undefined,
  context: OrderStateContext,
): BracketStatusGlobalValidator {
  const status = modifyData?.status;
  if (!modifyData || !status) return new BracketStatusGlobalValidator();

  const { profit, loss, legs } = modifyData;
  const hasLeg = ValueHelper.isDefinedNonEmptyObject;
  const validity = StatusValidationHelper.isStatusValid(modifyData);
  if (validity.isNotModifiableError() && !hasLeg(profit) && !hasLeg(loss)) {
    return buildFullResult(validity.getErrorsData(), [OrderNotModifiable.all]);
  }
  const readOnly = StatusValidationHelper.isStatusReadOnly(modifyData, changes);
  if (readOnly.isReadOnly() && legs)
    return buildFullResult(readOnly.getErrorsData(), [OrderNotModifiable.all]);

  const row = matchRule(
    status,
    !!changes.status,
    hasLeg(profit),
    profit?.status,
    hasLeg(loss),
    loss?.status,
  );
  if (!row)
    return new BracketStatusGlobalValidator(validateBothExitLegsStatusAllowed(modifyData) ?? {});

  const locked = row.notModifiableOrders;
  if (locked.includes(OrderNotModifiable.all)) {
    return buildFullResult(getLockedOrderErrors(modifyData, context), locked);
  }
  if (
    statusRule?.readOnly &&
    !ValueHelper.isIdenticalValueStrict(status, statusRule.initialValue)
  ) {
    return buildFullResult(
      { status: [{ errorCode: ErrorMessage.status.IS_READ_ONLY, value: status }] },
      locked,
    );
  }
  if (status === StatusNotModifiable.Executed && BracketOrderHelper.isChangesInMainOrder(changes)) {
    return new BracketStatusGlobalValidator({}, locked);
  }
  if (changes.status || changes.profit?.status || changes.loss?.status) {
    const errors = validateBothExitLegsStatusReadOnly(modifyData, changes, locked);
    return errors ? buildFullResult(errors, locked) : new BracketStatusGlobalValidator();
  }
  const errors = validateBothExitLegsStatusAllowed(modifyData);
  return errors ? buildFullResult(errors, locked) : new BracketStatusGlobalValidator({}, locked);
}

const buildFullResult = (errors: OrderEntryErrors, locked: readonly OrderNotModifiable[]) =>
  new BracketStatusGlobalValidator(errors, locked, () => locked.includes(OrderNotModifiable.all));

/** Exit legs that were attached are locked by their own statuses, not by that of a main order. */
function getLockedOrderErrors(
  { status, profit, loss }: OrderEntryData,
  context: OrderStateContext,
): OrderEntryErrors {
  const { NOT_MODIFIABLE, ATTACHED_ORDER_NOT_MODIFIABLE } = ErrorMessage.status;
  const isAttached = context.getOrderAttachmentMode() === OrderAttachmentMode.updateBoAttachment;
  return {
    status: [
      isAttached
        ? { errorCode: ATTACHED_ORDER_NOT_MODIFIABLE, value: [profit?.status, loss?.status] }
        : { errorCode: NOT_MODIFIABLE, value: status },
    ],
  };
}

function matchRule(
  status: MaybeStatus,
  hasStatusChange: boolean,
  hasProfitLeg: boolean,
  profitStatus: MaybeStatus,
  hasLossLeg: boolean,
  lossStatus: MaybeStatus,
): OrderStatusNotModifiableRule | null {
  if (status === Status.PartialCanceled && hasStatusChange) return null;
  const row = OrderStatusNotModifiableRules.find(
    ({ mainOrder, profit, loss, profitLegIsNull, lossLegIsNull }) =>
      contains(mainOrder, status) &&
      (!profit || contains(profit, profitStatus)) &&
      (!loss || contains(loss, lossStatus)) &&
      !(profitLegIsNull && hasProfitLeg) &&
      !(lossLegIsNull && hasLossLeg),
  );
  return row ?? null;
}

function isExitLegStatusAllowed(
  { status: mainStatus, profit, loss }: OrderEntryData,
  leg: BracketLegKey,
  status: unknown,
  isAttachmentMode = false,
): boolean {
  if (isQueuedStatusAllowedForLeg(isAttachmentMode, profit?.status, loss?.status, leg)) return true;

  let best: { points: number; allowed: StatusSet | undefined } | undefined;
  for (const { condition, allowedStatuses } of OrderStatusAllowedLegRules) {
    if (!contains(condition.mainOrder, mainStatus)) continue;
    const points =
      Number(contains(condition.profit, profit?.status)) +
      Number(contains(condition.loss, loss?.status));
    if (!best || points > best.points) best = { points, allowed: allowedStatuses[leg] };
  }
  return best?.allowed ? contains(best.allowed, status) : true;
}

function isQueuedStatusAllowedForLeg(
  isAttachmentMode: boolean,
  profitStatus: MaybeStatus,
  lossStatus: MaybeStatus,
  leg: BracketLegKey,
): boolean {
  const [own, other] = leg === 'profit' ? [profitStatus, lossStatus] : [lossStatus, profitStatus];
  return isAttachmentMode && own === Status.Queued && !QUEUED_LEG_BLOCKERS.includes(other);
}

function validateBothExitLegsStatusAllowed(data: OrderEntryData): OrderEntryErrors | null {
  return collectLegErrors((leg) => {
    const status = data[leg]?.status;
    const isAllowed = !status || isExitLegStatusAllowed(data, leg, status);
    return isAllowed ? null : { errorCode: ErrorMessage.status.LEG_NOT_ALLOWED, value: status };
  });
}

function validateBothExitLegsStatusReadOnly(
  modifyData: OrderEntryData,
  changes: OrderEntryData,
  locked: readonly OrderNotModifiable[],
): OrderEntryErrors | null {
  return collectLegErrors((leg) => {
    const status = changes[leg]?.status;
    const loadedLeg = modifyData[leg];
    if (!status || !loadedLeg || ValueHelper.isIdenticalValue(loadedLeg.status, status))
      return null;
    const { ORDER_NOT_MODIFIABLE, IS_READ_ONLY } = ErrorMessage.status;
    return { errorCode: locked.includes(leg) ? ORDER_NOT_MODIFIABLE : IS_READ_ONLY, value: status };
  });
}

function collectLegErrors(
  check: (leg: BracketLegKey) => { errorCode: string; value: unknown } | null,
): OrderEntryErrors | null {
  const errors: OrderEntryErrors = {};
  for (const leg of LEGS) {
    const error = check(leg);
    if (error) errors[leg] = { status: [error] };
  }
  return errors.profit || errors.loss ? errors : null;
}

export const BracketStatusValidationHelper = {
  ...StatusValidationHelper,
  isStatusValid,
  matchRule,
  isExitLegStatusAllowed,
  isQueuedStatusAllowedForLeg,
  validateBothExitLegsStatusAllowed,
  validateBothExitLegsStatusReadOnly,
};
