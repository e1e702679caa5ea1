import { defaultMonthNames } from '@tolvar/design-system';

export const expiryDateTexts = {
  topPlaceholder: 'When does your number expire?',
  bottomPlaceholder: 'You’ll find the date on the letter that came with your number.',
  inputPlaceholder: 'Day',
  monthPlaceholder: 'Month',
  yearPlaceholder: 'Year',
  months: Object.fromEntries(defaultMonthNames.map((name, month) => [month, name])),
  errors: {
    expiryDateRequired: 'Enter the date on which your number expires.',
    expiryDateInvalid: 'Enter a valid date.',
    expiryDateExpired: 'This date has passed. Enter your new number or its new date.',
  },
};
