import { CountryCodes as countries } from '@tolvar/design-system';
import type { TinRequirementEnum } from '../model/enumerations';
import type { LookupRow } from './replies';

/** A row that nobody can change. */
export class Lookup implements LookupRow {
  constructor(
    readonly code: string,
    readonly name: string,
    readonly active: boolean,
    readonly countryCode?: number | null,
    readonly countryName?: string | null,
    readonly ageOfMajority?: number | null,
    readonly phoneCode?: string | null,
    readonly tinRequirement?: TinRequirementEnum | null,
    readonly employmentType?: string | null,
  ) {
    Object.freeze(this);
  }
}

export type LookupOption = { label: string; value: string };

const toNameOption = ({ name }: LookupRow): LookupOption => ({ label: name, value: name });
const toCodeOption = ({ code }: LookupRow): LookupOption => ({ label: code, value: code });
const toNameWithCode = ({ name, code }: LookupRow): LookupOption => ({ label: name, value: code });
const toColumnsOption = ({ name, code }: LookupRow) => ({
  leftLabel: name,
  rightDescription: code,
  value: code,
});

export class LookupsCollection {
  readonly data: readonly LookupRow[];

  constructor(data: readonly LookupRow[] = []) {
    this.data = data;
  }

  get isEmpty() {
    return this.data.length === 0;
  }

  get onlyActives() {
    return this.data.filter(({ active }) => active === true);
  }

  get onlyInactive() {
    return this.data.filter(({ active }) => active === false);
  }

  toOptions() {
    return this.onlyActives.map(toNameOption);
  }

  toOptionsWithCode() {
    return this.onlyActives.map(toNameWithCode);
  }
}

export class MaritalStatusLookupsCollection extends LookupsCollection {
  override toOptions() {
    return this.onlyActives.map(({ name }) => ({
      label: name.charAt(0).toUpperCase() + name.slice(1).toLowerCase(),
      value: name,
    }));
  }
}

export class CountriesLookupsCollection extends LookupsCollection {
  getTinRequirementByCode(code: string) {
    return this.find(code)?.tinRequirement;
  }

  getCountryByCode(code: string) {
    return this.find(code)?.name;
  }

  getCodeByName(name: string) {
    return this.onlyActives.find((row) => row.name === name)?.code;
  }

  /** The codes, in lower case, of the countries that the firm does not offer. */
  getCountriesInactive() {
    const offered = new Set(this.onlyActives.map(({ code }) => code.toLowerCase()));
    return [...countries.keys()].filter((code) => !offered.has(code));
  }

  private find(code: string) {
    return this.onlyActives.find((row) => row.code === code.toUpperCase());
  }
}

const CANADA = 'Canada';
const USA = 'USA';

/** The provinces of Canada and the states of the USA. */
export class ProvicesLookupsCollection extends LookupsCollection {
  getAgeOfMajorityByCode(code: string) {
    return this.onlyActives.find((row) => row.code === code)?.ageOfMajority;
  }

  getInAllProvinceByCode(code: string) {
    return this.onlyActives.find((row) => row.code === code)?.name;
  }

  getProvinceByCode(code: string) {
    return this.activesOf(CANADA).find((row) => row.code === code)?.name;
  }

  getProvinceUSAByCode(code: string) {
    return this.activesOf(USA).find((row) => row.code === code)?.name;
  }

  toOptionsCanadian() {
    return this.activesOf(CANADA).map(toNameWithCode);
  }

  toOptionsUSA() {
    return this.activesOf(USA).map(({ name, code }) => ({
      label: `${name} (${code})`,
      value: code,
    }));
  }

  private activesOf(country: string) {
    return this.onlyActives.filter(({ countryName }) => countryName === country);
  }
}

export class StreetTypesLookupsCollection extends LookupsCollection {
  hasStreetType(code: string) {
    return this.onlyActives.some((row) => row.code === code);
  }

  override toOptions() {
    return this.onlyActives.map(toCodeOption);
  }

  toColumnsOptions() {
    return this.onlyActives.map(toColumnsOption).filter(({ value }) => value.trim());
  }
}

export class StreetDirectionsLookupsCollection extends LookupsCollection {
  override toOptions() {
    return this.onlyActives.map(toCodeOption);
  }

  toColumnsOptions() {
    return this.onlyActives.map(toColumnsOption);
  }
}

const EMPLOYED = 'Employed';
const EMPLOYED_LABEL = 'Employed (full-time, part-time or contract)';

export class EmploymentTypesLookupsCollection extends LookupsCollection {
  override toOptions() {
    return this.onlyActives.map(({ name }) => ({
      label: name === EMPLOYED ? EMPLOYED_LABEL : name,
      value: name,
    }));
  }
}

export class RolesLookupsCollection extends LookupsCollection {}

export class SourceOfIncomeLookupsCollection extends LookupsCollection {
  toOptionsByEmploymentType(type: string) {
    return this.onlyActives
      .filter(({ employmentType }) => employmentType === type)
      .map(toNameOption);
  }
}

type JobTitle = { title: string };

export class JobTitlesCollection {
  readonly data: readonly JobTitle[];

  constructor(data: readonly JobTitle[]) {
    this.data = data;
    Object.freeze(this);
  }

  toOptions() {
    return this.data.map(({ title }) => ({ label: title, value: title }));
  }
}
