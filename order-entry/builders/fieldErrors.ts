import { OrderEntryPropNames } from '../model/propNames';
import type {
  BracketLegKey,
  FieldErrors,
  OrderEntryErrors,
  OrderStateContext,
} from '../model/types';
import { OEValidatorField } from '../validators/OEValidatorField';

const isLeg = (name: string): name is BracketLegKey => name === 'profit' || name === 'loss';

const isPlainField = (name: string): name is keyof FieldErrors =>
  !isLeg(name) && name !== 'strategyLegs' && Object.hasOwn(OrderEntryPropNames, name);

/** Validates a field of the main order, one of an exit leg ("profit.duration"), or a leg as a whole. */
export function writeFieldErrors(
  path: string,
  context: OrderStateContext,
  errors: OrderEntryErrors,
) {
  const [level = '', member] = path.split('.');
  if (!isLeg(level)) {
    validateField(path, context, errors);
    return;
  }
  const legErrors: FieldErrors = { ...errors[level] };
  context.setBracketLeg(level);
  for (const name of member ? [member] : getLegFields(level, context, legErrors)) {
    validateField(name, context, legErrors);
  }
  context.setBracketLeg(null);

  if (Object.keys(legErrors).length > 0) errors[level] = legErrors;
  else delete errors[level];
}

/** With the rules of a leg gone, the fields that had errors have to be looked at once more. */
const getLegFields = (leg: BracketLegKey, context: OrderStateContext, errors: FieldErrors) =>
  new Set([...Object.keys(context.getStateFields(leg)), ...Object.keys(errors)]);

function validateField(name: string, context: OrderStateContext, errors: FieldErrors) {
  if (!isPlainField(name)) return;
  const found = OEValidatorField.validateValue(name, context);
  if (found.length > 0) errors[name] = found;
  else delete errors[name];
}
