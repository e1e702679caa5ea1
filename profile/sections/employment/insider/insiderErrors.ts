import { toResult, toTexts } from '../../../forms/results';
import { useErrorTexts } from '../../../forms/useErrorTexts';
import { LOCALES } from '../../../locales/keys';
import type { FieldValidationResult } from '../../../model/fieldValidation';
import type { InsiderCollection } from './insiders';

export const InsiderListErrorsEnum = {
  symbolRequired: 'symbolRequired',
  symbolUnique: 'symbolUnique',
  roleUnique: 'roleUnique',
  roleRequired: 'roleRequired',
} as const;
export type InsiderListErrorsEnum = keyof typeof InsiderListErrorsEnum;

export type InsiderErrorTexts = Record<InsiderListErrorsEnum, string>;

export class InsiderListValidator {
  private readonly list: InsiderCollection;

  constructor(list: InsiderCollection) {
    this.list = list;
  }

  /** Only the last entry can repeat another, and only once it is complete. */
  validate(): FieldValidationResult<InsiderListErrorsEnum>[] {
    return this.list.insiders.map((entry, index) => {
      if (!entry.isValid()) {
        return toResult<InsiderListErrorsEnum>({
          symbol: entry.isValidInsiderSymbol() ? undefined : 'symbolRequired',
          role: entry.isValidInsiderRole() ? undefined : 'roleRequired',
        });
      }
      const isRepeated =
        index === this.list.getLastInsiderIndex() && this.list.isDuplicatedLastInsider();
      return toResult<InsiderListErrorsEnum>(
        isRepeated ? { symbol: 'symbolUnique', role: 'roleUnique' } : {},
      );
    });
  }
}

const TEXTS = LOCALES.employment.reportingInsider.TellUsMore.errors;

export function useNameErrorsMapper({
  customErrors,
}: {
  customErrors?: Partial<InsiderErrorTexts>;
}) {
  const errorsMapping = useErrorTexts<InsiderListErrorsEnum>(
    {
      symbolRequired: TEXTS.symbolRequiredError,
      symbolUnique: TEXTS.symbolUniqueError,
      roleUnique: TEXTS.roleUniqueError,
      roleRequired: TEXTS.roleRequiredError,
    },
    customErrors,
  );
  return {
    errorsMapping,
    mapErrors: (results: FieldValidationResult<InsiderListErrorsEnum>[]) =>
      results.map((result) => toTexts(result, errorsMapping)),
  };
}
