import { ErrorMessage } from '../model/errorCodes';
import type { ValidationError } from '../model/types';

type Bounds = Pick<ValidationError, 'minValue' | 'maxValue' | 'minTick'>;

/** The one error of a field, as the list that every validator returns. */
export function fieldError(
  fieldName: string,
  code: string,
  value?: unknown,
  bounds?: Bounds,
): ValidationError[] {
  return [{ errorCode: ErrorMessage[fieldName]?.[code] ?? code, value, ...bounds }];
}
