import { StatusHelper } from '../helpers/StatusHelper';
import { ErrorMessage } from '../model/errorCodes';
import type { OrderEntryData, OrderEntryErrors } from '../model/types';

type MaybeData = OrderEntryData | null | undefined;

const buildStatusErrors = (errorCode: string, value: unknown): OrderEntryErrors => ({
  status: [{ errorCode, value }],
});

export const StatusValidationHelper = {
  isStatusValid(modifyData: MaybeData) {
    const isLocked = StatusHelper.isStatusNotModifiable(modifyData?.status);
    const errors = isLocked
      ? buildStatusErrors(ErrorMessage.status.NOT_MODIFIABLE, modifyData?.status)
      : {};
    return { isNotModifiableError: () => isLocked, getErrorsData: () => errors };
  },

  /** A status belongs to the server: a change that names another one is refused. */
  isStatusReadOnly(modifyData: MaybeData, { status }: OrderEntryData) {
    const isReadOnly = !!status && status !== modifyData?.status;
    const errors = isReadOnly ? buildStatusErrors(ErrorMessage.status.IS_READ_ONLY, status) : {};
    return { isReadOnly: () => isReadOnly, getErrorsData: () => errors };
  },
};
