import { untitledPage } from '../identity/pages.ts';
import { escapeHtml } from '../server/escapeHtml.ts';
import { Refusal } from '../server/reply.ts';
import { openRoutes } from '../server/router.ts';
import { PRIVACY_AGREEMENT } from './media.ts';

const RULES = [
  'Your account is yours alone. We carry out your orders as you give them, and tell you when we can’t.',
  'We keep your money and your securities separate from our own, and you can ask for them at any time.',
  'Our fees are on our website. We’ll tell you before they change.',
  'You get a statement for each month in which something happens in your account. Tell us within 45 days if something in it isn’t right.',
  'Trades can’t be undone once they have been made on the exchange.',
  'We may ask you for documents that the law requires us to keep, and close your account if we don’t get them.',
  'If we owe each other something, Ontario law applies.',
];

const AGREEMENTS: Record<string, { title: string; texts: string[] }> = {
  ClientAgreement: {
    title: 'Client agreement',
    texts: [...RULES, ...RULES.map((text) => `For joint owners as well: ${text}`)],
  },
  RelationshipDisclosure: {
    title: 'Relationship disclosure',
    texts: [
      'You decide what to buy and sell. We don’t recommend anything, and we don’t look after your account for you.',
      ...RULES,
    ],
  },
  SorvRelationshipDisclosure: {
    title: 'Relationship disclosure',
    texts: [
      'We choose the investments of your account, based on what you’ve told us about yourself and your plans.',
      ...RULES,
    ],
  },
  NoSuitabilityDisclosure: {
    title: 'No suitability review',
    texts: [
      'We don’t check whether an order suits your plans, your means or your experience. That is up to you.',
    ],
  },
  SecuritiesLendingProgramAcknowledgementAndRiskDisclosure: {
    title: 'Securities lending',
    texts: [
      'We may lend the securities in your account to others, and share with you what they pay for it.',
      'While they are lent you can sell them as usual, but you can’t vote with them.',
      ...RULES,
    ],
  },
  DefinitionOfTrusteeDisclosure: {
    title: 'Declaration of trust',
    texts: [
      'A trust company holds what is in your registered plan, as the Income Tax Act requires.',
      ...RULES,
    ],
  },
  OptionsTradingAndRiskDisclosure: {
    title: 'Options trading and its risks',
    texts: [
      'You can lose all that you paid for an option, and more than that with options that you sell.',
      ...RULES,
    ],
  },
};

const MORE =
  '<p>There is <a href="https://www.brimvel.example/legal">more on our website</a>, or <a href="mailto:agreements@brimvel.example">write to us</a>.</p>';

/** What clients agree to when they open an account. */
export const agreementPageRoutes = openRoutes('/documents', {
  'GET /privacy_agreement/privacy_agreement.html': PRIVACY_AGREEMENT,
  'GET /{type}': ({ params }) => {
    const type = params.type ?? '';
    const agreement = Object.hasOwn(AGREEMENTS, type) && AGREEMENTS[type];
    if (!agreement) throw new Refusal(404, 'There is no such agreement.');
    const { title, texts } = agreement;
    const body = texts.map((text, index) => `<h2>${index + 1}</h2><p>${escapeHtml(text)}</p>`);
    return untitledPage(title, `<h1>${escapeHtml(title)}</h1>${body.join('')}${MORE}`);
  },
});
