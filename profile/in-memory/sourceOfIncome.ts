const SOURCES = {
  Homemaker: [
    ['13', 'Gift'],
    ['27', 'Inheritance'],
    ['26', 'Investments'],
    ['36', 'Other family member'],
    ['35', 'Parents'],
    ['12', 'Previous employment'],
    ['34', 'Sale of assets'],
    ['14', 'Savings'],
    ['11', 'Spouse'],
  ],
  Retired: [
    ['19', 'Gift'],
    ['28', 'Investments'],
    ['30', 'Other family member'],
    ['29', 'Parents'],
    ['15', 'Pension'],
    ['18', 'Sale of assets'],
    ['16', 'Savings'],
    ['17', 'Spouse'],
  ],
  Student: [
    ['8', 'Gift'],
    ['38', 'Other family member'],
    ['23', 'Paid internship'],
    ['25', 'Parents'],
    ['7', 'Part-time job'],
    ['37', 'Sale of assets'],
    ['10', 'Savings'],
    ['24', 'Scholarship'],
    ['20', 'Spouse'],
    ['9', 'Student loan'],
    ['22', 'Summer job'],
  ],
  Unemployed: [
    ['2', 'Disability or unemployment insurance'],
    ['6', 'Gift'],
    ['3', 'Inheritance'],
    ['21', 'Investments'],
    ['33', 'Other family member'],
    ['32', 'Parents'],
    ['1', 'Previous employment'],
    ['31', 'Sale of assets'],
    ['4', 'Savings'],
    ['5', 'Spouse'],
  ],
} satisfies Record<string, [code: string, name: string][]>;

const toSource = (employmentType: string, code: string, name: string) => ({
  employmentType,
  code,
  name,
  active: true,
});

/** Where the money of a client without employment comes from. Every list of them ends with "Other". */
export const SourceOfIncome = [
  ...Object.entries(SOURCES).flatMap(([type, sources]) =>
    sources.map(([code, name]) => toSource(type, code, name)),
  ),
  ...Object.keys(SOURCES).map((type) => toSource(type, '0', 'Other')),
];
