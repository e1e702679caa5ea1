import { getSegments } from './ProgressBar';
import { getSections } from './sections';

const newClient = {
  productType: 'SD',
  isKycComplete: false,
  isCASLAccepted: false,
  isClickToAccept: false,
};

const describeSections = (situation: Partial<typeof newClient>) =>
  getSections({ ...newClient, ...situation }).map(
    ({ localeKey, config }) => `${localeKey} ${config.length}`,
  );

test('the sections depend on the product and on what the firm knows already', () => {
  expect(describeSections({})).toEqual([
    'accountType 1',
    'personalProfile 11',
    'financialQuestions 6',
    'accountDetails 6',
    'eSignDocuments 2',
  ]);
  expect(describeSections({ productType: 'SORV' })).toEqual([
    'accountType 1',
    'portfolioQuestionnaire 15',
    'personalProfile 10',
    'financialQuestions 4',
    'accountDetails 3',
    'eSignDocuments 2',
  ]);
  expect(describeSections({ productType: 'SORV', isKycComplete: true })).toEqual([
    'accountType 1',
    'portfolioQuestionnaire 14',
    'accountDetails 3',
    'eSignDocuments 2',
  ]);
});

test('the bar fills section by section, counting the steps that the menu hides', () => {
  const sections = getSections(newClient);
  expect(getSegments(sections, 'MaritalStatusScreen')).toEqual([100, 300 / 11, 0, 0, 0]);
  expect(getSegments(sections, 'FundingScreen')).toEqual([100, 100, 100, 100, 100]);
  expect(getSegments(sections, 'ProductSelectionScreen')).toEqual([0, 0, 0, 0, 0]);
  expect(getSegments(sections)).toEqual([0, 0, 0, 0, 0]);
});
