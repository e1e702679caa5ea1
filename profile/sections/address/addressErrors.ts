import { toResult, toTexts } from '../../forms/results';
import { useErrorTexts } from '../../forms/useErrorTexts';
import { LOCALES } from '../../locales/keys';
import { CountryCodes } from '../../model/enumerations';
import type { FieldValidationResult } from '../../model/fieldValidation';
import type { ProfileAddress } from '../../model/personal';
import { FIRM_CHARACTERS, PLACE_CHARACTERS } from '../../model/printedText';
import { trimObject } from '../../utils/trimObject';

export const CanadianErrorsEnum = {
  countryRequired: 'countryRequired',
  streetNumberRequired: 'streetNumberRequired',
  streetNameRequired: 'streetNameRequired',
  streetNameInvalid: 'streetNameInvalid',
  streetTypeRequired: 'streetTypeRequired',
  streetDirectionRequired: 'streetDirectionRequired',
  unitNumberRequired: 'unitNumberRequired',
  cityRequired: 'cityRequired',
  cityInvalid: 'cityInvalid',
  provinceRequired: 'provinceRequired',
  postalCodeRequired: 'postalCodeRequired',
  postalCodeInvalid: 'postalCodeInvalid',
} as const;
export type CanadianErrorsEnum = keyof typeof CanadianErrorsEnum;

export const InternationalErrorsEnum = {
  countryRequired: 'countryRequired',
  streetNameRequired: 'streetNameRequired',
  streetNameInvalid: 'streetNameInvalid',
  cityRequired: 'cityRequired',
  cityInvalid: 'cityInvalid',
  provinceRequired: 'provinceRequired',
  provinceInvalid: 'provinceInvalid',
  postalCodeRequired: 'postalCodeRequired',
} as const;
export type InternationalErrorsEnum = keyof typeof InternationalErrorsEnum;

const STREET = new RegExp(`^[${FIRM_CHARACTERS}]{1,60}$`);
const PLACE = new RegExp(`^[${PLACE_CHARACTERS}]{1,60}$`);
const POSTAL_CODE = /^[ABCEGHJ-NPRSTVXY]\d[A-Z]\s?\d[A-Z]\d$/;

type Rule<Code> = { required: Code; pattern?: RegExp; invalid?: Code };
type Rules<Code> = Partial<Record<keyof ProfileAddress, Rule<Code>>>;

const CANADIAN_RULES: Rules<CanadianErrorsEnum> = {
  country: { required: 'countryRequired' },
  streetNumber: { required: 'streetNumberRequired' },
  streetName: { required: 'streetNameRequired', pattern: STREET, invalid: 'streetNameInvalid' },
  city: { required: 'cityRequired', pattern: STREET, invalid: 'cityInvalid' },
  province: { required: 'provinceRequired' },
  postalCode: {
    required: 'postalCodeRequired',
    pattern: POSTAL_CODE,
    invalid: 'postalCodeInvalid',
  },
};

const INTERNATIONAL_RULES: Rules<InternationalErrorsEnum> = {
  country: { required: 'countryRequired' },
  streetName: { required: 'streetNameRequired', pattern: STREET, invalid: 'streetNameInvalid' },
  city: { required: 'cityRequired', pattern: PLACE, invalid: 'cityInvalid' },
  province: { required: 'provinceRequired', pattern: PLACE, invalid: 'provinceInvalid' },
  postalCode: { required: 'postalCodeRequired' },
};

class AddressValidator<Code extends string> {
  private readonly rules: Rules<Code>;
  private readonly address: ProfileAddress;

  constructor(rules: Rules<Code>, address: ProfileAddress) {
    this.rules = rules;
    this.address = address;
  }

  validateRequiredFields(address: ProfileAddress) {
    const texts: Record<string, unknown> = trimObject(address);
    const check = ([field, rule]: [string, Rule<Code>]) => {
      const text = String(texts[field] ?? '');
      const isInvalid = !!text && !!rule.pattern && !rule.pattern.test(text);
      return [field, text ? (isInvalid ? rule.invalid : undefined) : rule.required];
    };
    const errors: Record<string, Code | undefined> = Object.fromEntries(
      Object.entries<Rule<Code>>(this.rules).map(check),
    );
    return { errors };
  }

  /** Gives a code for each field that fails. */
  validate() {
    return toResult(this.validateRequiredFields(this.address).errors);
  }
}

export class CanadianValidator extends AddressValidator<CanadianErrorsEnum> {
  constructor(address: ProfileAddress) {
    super(CANADIAN_RULES, address);
  }
}

export class InternationalValidator extends AddressValidator<InternationalErrorsEnum> {
  constructor(address: ProfileAddress) {
    super(INTERNATIONAL_RULES, address);
  }
}

export type CanadianErrorTexts = Record<CanadianErrorsEnum, string>;
export type InternationalErrorTexts = Record<InternationalErrorsEnum, string>;

const CANADIAN = LOCALES.personal.address.canadianAddress.errors;
const INTERNATIONAL = LOCALES.personal.address.internationalAddress.errors;

export function useCanadianAddressErrorsMapper({
  customErrors,
}: {
  customErrors?: Partial<CanadianErrorTexts>;
}) {
  const errorsMapping = useErrorTexts<CanadianErrorsEnum>(
    {
      countryRequired: CANADIAN.countryRequiredError,
      streetNumberRequired: CANADIAN.streetNRequiredError,
      streetNameRequired: CANADIAN.streetNameRequiredError,
      streetNameInvalid: CANADIAN.streetNameInvalidError,
      streetTypeRequired: CANADIAN.streetTypeRequiredError,
      // No rule asks for these two.
      streetDirectionRequired: '',
      unitNumberRequired: '',
      cityRequired: CANADIAN.cityRequiredError,
      cityInvalid: CANADIAN.cityInvalidError,
      provinceRequired: CANADIAN.provinceRequiredError,
      postalCodeRequired: CANADIAN.postalCodeRequiredError,
      postalCodeInvalid: CANADIAN.postalCodeInvalidError,
    },
    customErrors,
  );
  return {
    errorsMapping,
    mapErrors: (result: FieldValidationResult<CanadianErrorsEnum>) =>
      toTexts(result, errorsMapping),
  };
}

export function useInternationalAddressErrorsMapper({
  customErrors,
  countryId,
}: {
  customErrors?: Partial<InternationalErrorTexts>;
  countryId: string;
}) {
  const isUSA = countryId === CountryCodes.usa;
  const errorsMapping = useErrorTexts<InternationalErrorsEnum>(
    {
      countryRequired: INTERNATIONAL.countryRequiredError,
      streetNameRequired: INTERNATIONAL.streetNameRequiredError,
      streetNameInvalid: INTERNATIONAL.streetNameInvalidError,
      cityRequired: INTERNATIONAL.cityRequiredError,
      cityInvalid: INTERNATIONAL.cityInvalidError,
      provinceRequired: isUSA
        ? INTERNATIONAL.provinceUSRequiredError
        : INTERNATIONAL.provinceRequiredError,
      provinceInvalid: INTERNATIONAL.provinceInvalidError,
      postalCodeRequired: isUSA
        ? INTERNATIONAL.postalCodeUSRequiredError
        : INTERNATIONAL.postalCodeRequiredError,
    },
    customErrors,
  );
  return {
    errorsMapping,
    mapErrors: (result: FieldValidationResult<InternationalErrorsEnum>) =>
      toTexts(result, errorsMapping),
  };
}
