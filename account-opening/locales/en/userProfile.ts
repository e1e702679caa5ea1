import { contact } from './contact';
import { employmentProfile } from './employment';
import { netWorth } from './finances';
import { residentialAddress } from './residentialAddress';
import { taxProfile } from './taxes';

/** What the application asks about the client. */
export const userProfile = {
  residentialAddress,
  ...contact,
  dob: {
    header: 'Date of birth',
    title: 'When were you born?',
    subTitle: 'You have to be of age to open an account.',
    whyWeAsk: {
      title: 'Why we ask for your date of birth',
      description:
        'You have to be of age to open an account, and some accounts can’t be opened after a certain age.',
    },
    dialogs: {
      underAgeOfMajority: {
        title: 'You have to be {{age}} to open an account',
        description: {
          zeroNoProvince: 'You can open one later this year. Until then, why not learn about it?',
          singularNoProvince: 'You can open one next year. Until then, why not learn about it?',
          pluralNoProvince:
            'You can open one in about {{count}} years. Until then, why not learn about it?',
          zero: 'That is the age of majority where you live ({{province}}). You can open an account later this year. Until then, why not learn about it?',
          singular:
            'That is the age of majority where you live ({{province}}). You can open an account next year. Until then, why not learn about it?',
          plural:
            'That is the age of majority where you live ({{province}}). You can open an account in about {{count}} years. Until then, why not learn about it?',
        },
        cta: 'Go to the learning centre',
      },
      wayAboveAgeOfMajority: {
        title: 'You can’t open this account anymore ({{accountType}})',
        description:
          'It has to be opened before your 72nd birthday.\n\nCall {{supportPhoneNumber}} or write to {{newAccountSupportEmail}} if you have questions.',
        cta: 'Choose another account',
      },
    },
  },
  ...employmentProfile,
  netWorth,
  ...taxProfile,
};
