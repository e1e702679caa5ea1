import { balances } from './balances';
import { history, transactionDetails } from './history';

export const screens = {
  accountNicknameSettings: {
    title: 'Account nicknames',
    description: 'Nicknames help you tell your accounts apart. Only you see them.',
    nicknameActions: {
      addNickname: 'Add nickname',
      editNickname: 'Edit nickname',
      removeNickname: 'Remove nickname',
    },
    dialog: {
      addNickname: 'Add a nickname',
      editNickname: 'Edit nickname',
      example: 'For example: Cottage fund',
      errors: {
        alreadyInUse: 'You already use this nickname',
        cantBeLongerThan20: 'A nickname can’t be longer than 20 characters',
      },
    },
  },
  balances,
  colourThemeSettings: { title: 'Colour theme' },
  contactUs: { title: 'Contact us', contactWithUs: 'Chat with us', phone: 'Call us' },
  disclosure: 'Disclosure',
  history,
  openAccount: {
    title: 'What would you like to open?',
    description: 'Choose how you want to invest.',
    accountType: { sd: 'Invest on my own', sv: 'Have it managed for me' },
  },
  resources: {
    helpTitle: 'Help & how to',
    helpSubTitle: 'Answers about your accounts, orders and money',
  },
  settings: {
    accountNickname: { screenName: 'Account nicknames' },
    closeAccount: {
      screenName: 'Close an account',
      modal: {
        title: 'Close an account',
        description:
          'To close an account, get in touch with us. We’ll help you with the next steps.',
        cta: 'Contact us',
      },
    },
    display: {
      title: 'Display',
      discreetMode: { title: 'Discreet mode', subtitle: 'Hide the amounts in your accounts' },
      learningMode: { title: 'Learning mode', subtitle: 'Show hints about what you see' },
    },
    error: {
      title: 'Your settings couldn’t be saved',
      description: 'Please try again in a few minutes.',
    },
    menu: { management: 'Account management' },
  },
  settingsTab: { label: 'Investing' },
  transactionDetails,
};
