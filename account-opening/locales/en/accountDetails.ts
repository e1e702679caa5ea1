import { accountPapers } from './accountPapers';
import { accountQuestions } from './accountQuestions';
import { accountSelection } from './accountSelection';
import { internationalPhone } from './contact';
import { employmentLegal } from './employment';
import { annualIncome } from './finances';
import { maritalStatus, spousesInformation } from './personalDetails';
import { taxLegal } from './taxes';

export const accountDetails = {
  maritalStatus,
  spousesInformation,
  internationalPhone,
  productSelection: {
    title: 'How would you like to invest?',
    options: {
      SD: {
        title: 'Self-directed investing',
        subTitle: 'Choose and trade your own investments.',
        highLightedSubTitle: 'your own investments',
        description: [
          'Buy and sell stocks, ETFs and more, whenever the markets are open',
          'Follow your own plan, at your own pace',
          'See quotes, charts and news for every investment',
        ],
        learnAbout: 'Learn about fees',
        cta: 'Invest on my own',
      },
      SORV: {
        title: 'Sorvest managed portfolios',
        subTitle: 'Let our experts invest for you.',
        highLightedSubTitle: 'our experts',
        description: [
          'Get a portfolio that suits your goals and your comfort with risk',
          'Leave the day-to-day decisions to our portfolio managers',
          'Follow how your portfolio is doing in the app',
        ],
        learnAbout: 'Learn about fees',
        cta: 'Invest with Sorvest',
      },
    },
    notSureWhichChoose: 'Not sure which one to choose?',
    supportOptions: { callUs: 'Call us', textUs: 'Text us', chatUs: 'Chat with us' },
  },
  accountSelection,
  ...accountQuestions,
  annualIncome,
  ...employmentLegal,
  ...taxLegal,
  ...accountPapers,
  offerCode: {
    header: 'Offer code',
    title: 'Do you have an offer code?',
    subTitle: 'Enter it here, or skip this step.',
    inputLabel: 'Offer code',
    cta: 'Apply and continue',
    termsOfUse: {
      text: 'I’ve read and agree to the terms of this offer.',
      link: 'terms of this offer',
      error: 'Agree to the terms to use this code.',
    },
    errors: {
      required: 'Enter an offer code, or skip this step.',
      invalid: 'We don’t recognize this code. Check it and try again.',
      somethingWentWrong: 'We couldn’t check this code. Try again later, or skip this step.',
      expired: 'The code {{offerCode}} has expired.',
      affiliateCodeNotAllowed:
        'The code {{offerCode}} is for new clients only, and you already have an account with us.',
      cantBeUsed:
        'The code {{offerCode}} can’t be used for a {{productType}} account, only for a {{validProductType}} one. Choose another product',
      cantBeUsedLink: 'Choose another product',
      fxCantBeUsed: 'The code {{offerCode}} can’t be used for a {{accountType}} account.',
      productType: { SD: 'self-directed', SORV: 'Sorvest' },
    },
  },
};
