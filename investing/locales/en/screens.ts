import { balances } from './balances';
import { documents } from './documents';
import { history, transactionDetails } from './history';
import { home } from './home';
import {
  imaDocumentsSign,
  home as managedHome,
  portfolio,
  signDocuments,
} from './managedPortfolios';
import { search, trendingStocks } from './search';
import { events, news, orders, positions } from './tabs';
import { watchlist } from './watchlist';

export const screens = {
  accountNicknameSettings: {
    title: 'Account nicknames',
    description: 'Nicknames help you tell your accounts apart. Only you can see them.',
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
  documents,
  events,
  history,
  home: { ...home, ...managedHome },
  imaDocumentsSign,
  news,
  openAccount: {
    title: 'Open an account',
    none: 'You don’t have an account yet.',
    description: 'Choose how you want to invest.',
    accountType: { sd: 'Invest on my own', sv: 'Have it managed for me' },
  },
  orders,
  portfolio,
  positions,
  referralCode: {
    title: 'Refer a friend',
    yourCode: 'Your referral code',
    copy: 'Copy',
    description:
      'Give this code to a friend who opens a Brimvel account. Once the account is funded, you both get a bonus.',
    termsAndConditions: 'Terms and conditions',
    cta: 'Share your code',
    text: 'Open a Brimvel account with my referral code {{code}} and we both get a bonus.',
    subject: 'My Brimvel referral code',
  },
  resources: {
    helpTitle: 'Help & how-to',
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
      discreetMode: {
        title: 'Discreet mode',
        subtitle: 'Lets you hide balances on the home screen',
      },
      learningMode: { title: 'Education mode', subtitle: 'Shows hints about what you see' },
    },
    error: {
      title: 'Your settings couldn’t be saved',
      description: 'Please try again in a few minutes.',
    },
    menu: { management: 'Account management' },
  },
  search,
  signDocuments,
  settingsTab: { label: 'Investing' },
  transactionDetails,
  trendingStocks,
  watchlist,
};
