import { nameTexts } from '@tolvar/common-kit/translation';

const themeVariants = { dark: 'Dark', light: 'Light', system: 'System' };

const days = [
  ['Sun', 'Sunday'],
  ['Mon', 'Monday'],
  ['Tue', 'Tuesday'],
  ['Wed', 'Wednesday'],
  ['Thu', 'Thursday'],
  ['Fri', 'Friday'],
  ['Sat', 'Saturday'],
] as const;

const common = {
  next: 'Next',
  saving: 'Saving...',
  ok: 'OK',
  goBack: 'Go back',
  openMenu: 'Open menu',
  dialogTitle: 'Select a country',
  hintSearch: 'Search by country',
  noCountry: "This country can't be found. Please check the spelling and try again.",
  weekdays: Object.fromEntries(days.map(([short, full], day) => [day, { short, full }])),
  menu: {
    helpCentre: 'Help',
    colourTheme: 'Colour theme: {{scheme}}',
    feedback: 'Share feedback',
    logIn: 'Log in',
    themeVariants,
  },
  error: {
    title: 'Sorry, something went wrong',
    description: 'This might be due to a technical error.\nPlease try again.',
    button: 'Try again',
  },
  contactCenter: {
    title: {
      text: 'Text us',
      unavailableText: 'Texting isn’t available right now, but you can:',
      unavailableCall: 'Calling isn’t available right now, but you can:',
    },
    withinCanada: { title: 'Within Canada' },
    alternativeContact: {
      sendEmail: 'Send an email',
      sendEmailDescription: 'This service works 24/7.',
      visitHelpCentre: 'Use our Help center',
      visitHelpCentreDescription: 'You’ll find articles and videos.',
    },
    operationHoursTitle: {
      text: 'Available hours',
      unavailableText: 'Available hours for texting',
      unavailableCall: 'Available hours for calling',
    },
    operationHours: {
      day: '{{start}}: ',
      dayRange: '{{start}} to {{end}}: ',
      timeRange: '{{start}} to {{end}} ET',
    },
    textCta: 'Go to messages',
  },
};

const modals = {
  colourTheme: {
    title: 'Colour theme',
    themeVariants: { ...themeVariants, system: 'System UI' },
  },
  help: {
    title: 'Help',
    options: {
      call: { label: 'Call us' },
      text: { label: 'Text us' },
      help: { label: 'Help centre', description: 'Explore useful articles and videos.' },
      chat: { label: 'Start chat', description: 'Get answers to your questions in real time.' },
    },
  },
};

const legalName = {
  header: 'Your name',
  title: 'Let’s start with your name',
  subTitle: 'Make sure to enter your full name as it appears on your government-issued ID. ',
  firstName: 'Legal first name',
  lastName: 'Legal last name',
  privacyPolicy: {
    legalBlurb:
      'I would like to receive electronic communications, including offers, news, and announcements from Brimvel and its affiliates. I am aware that I can opt-out at any time. For more information, refer to our <b>Privacy Policy.</b>',
  },
  errors: {
    requiredFirstName: 'Please enter your legal first name',
    minFirstName:
      'Your legal first name needs to contain at least 2 characters. Please enter a valid first name.',
    maxFirstName:
      'Your legal first name can only contain up to 50 characters. Please enter a valid first name.',
    firstNameError: 'Please enter a valid first name',
    requiredLastName: 'Please enter your legal last name',
    minLastName:
      'Your legal last name needs to contain at least 2 characters. Please enter a valid last name.',
    maxLastName:
      'Your legal last name can only contain up to 50 characters. Please enter a valid last name.',
    lastNameError: 'Please enter a valid last name',
  },
};

const email = {
  header: 'Your email address',
  title: 'What’s your email address?',
  subTitle:
    'You’ll occasionally receive emails to help you manage your account and investments. You’ll need to verify your email address later.',
  inputLabel: 'Email',
  errors: {
    requiredEmail: 'Please enter your email address',
    maxEmail: 'Your email can only contain up to 100 characters. Please enter a valid email.',
    validEmail: 'Please enter a valid email address',
  },
};

const phoneNumber = {
  header: 'Your phone number',
  title: 'What’s your phone number?',
  subTitle:
    'Your phone number is used to help identify you and keep your account secure. You’ll need to verify it later.',
  inputLabel: 'Phone number',
  errors: {
    numberRequired: 'Please enter your phone number',
    onlyNumbers: 'Please enter your phone number using only numbers.',
    invalidPhoneNumber: 'Please enter a valid phone number',
    maxNumberOfDigits:
      'Your phone number can only contain up to 15 digits. Please enter a shorter phone number.',
  },
};

const user = {
  header: 'Your user ID and password',
  title: 'Create your user ID and password',
  subTitle:
    'Choose a login user ID and password that are unique to Brimvel and easy to remember. Make sure to never share them with anyone.',
  userId: 'User ID',
  password: 'Password',
  userIdRules: {
    title: 'Your user ID must:',
    length: 'Be 8 to 20 characters',
    characters: 'Only include letters and numbers',
    noSpecials: 'Not include any spaces or special characters (eg. #, $, &)',
  },
  passwordRules: {
    title: 'Your password must have at least:',
    length: '8 characters',
    number: '1 number',
    uppercase: '1 uppercase letter',
    lowercase: '1 lowercase letter',
    special: '1 special character (eg. #, $, &)',
  },
  loading: {
    title: 'Saving your user ID',
    subTitle: 'This should only take a moment.',
  },
  ready: 'Your user ID is ready. Please log in.',
  errors: {
    requiredUsername: 'Please enter a user ID',
    requiredPassword: 'Please enter a password',
    maxPassword:
      'Your password can only contain up to 100 characters. Please choose a shorter password.',
    usernameNotAccepted: 'This user ID already exists. Please enter a different user ID.',
  },
};

const en = { common, modals, screens: { legalName, email, phoneNumber, user } };

export const leadCreationLocales = { en };

export const TEXTS = nameTexts(en, 'leadCreation:');
