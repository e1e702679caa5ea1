import { Status, StatusNotModifiable } from '../model/enums';

const isStatusValue = (value: unknown): value is Status =>
  typeof value === 'string' && Object.hasOwn(Status, value);

const isStatusNotModifiable = (status: unknown) =>
  typeof status === 'string' && Object.hasOwn(StatusNotModifiable, status);

export const StatusHelper = {
  isStatusValue,
  isStatusNotModifiable,
  isExecuted: (status: unknown) => status === Status.Executed,
  isOpenStatus: (status: unknown) => isStatusValue(status) && !isStatusNotModifiable(status),
};
