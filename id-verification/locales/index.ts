import { captureTexts } from './capture';
import { choiceTexts } from './choice';

export const idVerificationLocales = {
  en: {
    ...choiceTexts,
    ...captureTexts,
    kycInformationComparison: {
      title: 'Your ID says something else',
      description: 'This is on your ID, but not in your profile. Is it right?',
      firstName: 'First name',
      lastName: 'Last name',
      dateOfBirth: 'Date of birth',
      buttonLabel: {
        confirm: 'Yes, change my profile',
        capture: 'Take the pictures again',
        skip: 'Skip for now',
      },
    },
    notChecked: {
      title: 'We couldn’t check your identity',
      body: 'Please verify it again later, with new pictures.',
      button: 'OK',
    },
    loadingScreen: {
      title: 'Just a moment',
      description: 'We’re checking your pictures. Please keep the app open.',
    },
  },
};
