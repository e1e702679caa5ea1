import { untitledPage } from '../identity/pages.ts';
import { makePdf, type PdfLine } from '../server/pdf.ts';
import { ok } from '../server/reply.ts';
import { openRoutes } from '../server/router.ts';

const PRIVACY: [title: string, text: string][] = [
  [
    'What this agreement covers',
    'It tells you which personal information Brimvel collects when you open and use an account, why we need it, who sees it and how long we keep it. It applies to our app, our websites and every conversation with our team.',
  ],
  [
    'What we collect',
    'Your name, date of birth, address, phone number and email address; your social insurance number, which tax law requires us to have; your employment, income and investment experience; and a record of your deposits, withdrawals and trades.',
  ],
  [
    'What your phone tells us',
    'The model and operating system of your phone, the version of the app, the screens that you open and the errors that occur. We use this to keep the app secure and to find out what needs to work better. We never read your contacts, messages or photos.',
  ],
  [
    'Why we need it',
    'To confirm who you are, to open and run your accounts, to carry out your orders, to send your statements and tax slips, to protect you from fraud, and to meet the rules that every Canadian dealer works under.',
  ],
  [
    'Who else sees it',
    'The regulators and tax authorities that we report to; the banks, clearing houses and custodians that your money and securities pass through; and companies that work for us, such as those that print letters or verify documents. They may use it for that work alone.',
  ],
  [
    'Where it is kept',
    'On computers in Canada. Some of the companies that work for us keep information in other countries, where the courts and authorities may ask for it under the laws of that country.',
  ],
  [
    'How long we keep it',
    'For as long as you are a client, and for seven years after your last account has been closed. After that we delete it, or change it so that nobody can tell that it was about you.',
  ],
  [
    'How we protect it',
    'Everything that travels between your phone and us is encrypted, and so is everything that we store. Only the members of our team who need your information for their work can open it, and each time they do is recorded.',
  ],
  [
    'Your choices',
    'You can see what we know about you, have mistakes corrected and withdraw your agreement at any time. Without some of the information we can’t keep an account open for you; we will tell you before that happens.',
  ],
  [
    'Changes',
    'When we change this agreement in a way that matters to you, the app will show you the new one and ask you again.',
  ],
];

const CASL: [title: string, text: string][] = [
  [
    'What we would like to send you',
    'News about our products, offers, invitations to events and tips for investors, by email, text message and in the app.',
  ],
  [
    'What changes if you skip this',
    'Nothing about your accounts. You will still get statements, confirmations of your trades and everything else that we have to send.',
  ],
  [
    'If you change your mind',
    'Each message has a link to stop them. You can also tell our team at any time.',
  ],
];

const MONEY: [title: string, text: string][] = [
  [
    'Whose money it is',
    'Money comes from and goes to bank accounts in your own name. We return what comes from anybody else.',
  ],
  [
    'How long it takes',
    'A withdrawal takes 2 to 3 business days. Larger amounts are paid in parts, over the days that follow. Your bank may hold the money for longer.',
  ],
  [
    'Two currencies',
    'If the currency of your bank account doesn’t cover the amount, we exchange the rest at the rate of the day, which includes our fee.',
  ],
  [
    'Tax',
    'We have to withhold tax from what you take out of some registered accounts, and report it to the tax authorities.',
  ],
  [
    'Borrowed money',
    'A withdrawal from a margin account can be more than its cash. You pay interest on the difference until you pay it back.',
  ],
];

const CONTACT_FORM: PdfLine[] = [
  { text: 'Trusted contact person', isTitle: true },
  { text: '' },
  { text: 'My name and account number:' },
  { text: '' },
  { text: 'Brimvel may contact this person if it can’t reach me, or is worried about me:' },
  { text: '' },
  ...['Name', 'How we know each other', 'Phone number', 'Email address'].map((text) => ({
    text: `${text}:`,
  })),
  { text: '' },
  { text: 'Date and signature:' },
];

const CONTACTS =
  '<p>Questions? Read <a href="https://www.brimvel.example/legal/privacy">more on our website</a>, write to <a href="mailto:privacy@brimvel.example">our privacy officer</a> or look at the <a href="http://www.brimvel.example/legal/archive">earlier versions</a>.</p>';

const write = (title: string, sections: [title: string, text: string][]) => () =>
  untitledPage(
    title,
    `${sections.map(([head, text]) => `<h2>${head}</h2><p>${text}</p>`).join('')}${CONTACTS}`,
  );

export const PRIVACY_AGREEMENT = write('Privacy agreement', PRIVACY);

/** Documents name the firm's typefaces and get them from here. */
const DOCUMENT_STYLES = `@font-face { font-family: "Open Sans"; src: url(/__font.ttf); }
@font-face { font-family: "Roboto Slab"; src: url(/__heading-font.ttf); }
body { line-height: 1.5; }`;

/** The firm's documents, which anybody may read. */
export const mediaRoutes = openRoutes('/media', {
  'GET /privacy-agreement': PRIVACY_AGREEMENT,
  'GET /money-agreement': write('Moving money', MONEY),
  'GET /downloads/accounts/Trusted_Contact_Person_Form.pdf': () =>
    ok(makePdf(CONTACT_FORM), { 'Content-Type': 'application/pdf' }),
  'GET /downloads/oaa/CASLConsent_English_8192023.html': write('Electronic messages', CASL),
  'GET /downloads/oaa/privacy.css': () =>
    ok(DOCUMENT_STYLES, { 'Content-Type': 'text/css; charset=utf-8' }),
});
