import { makePdf } from '../server/pdf.ts';
import { ok } from '../server/reply.ts';
import { openRoutes } from '../server/router.ts';

const LINES = [
  'Name somebody whom we may call if we are worried about you or your accounts.',
  '',
  'Their name: ______________________________________________',
  '',
  'How you know each other: _________________________________',
  '',
  'Phone number: ____________________________________________',
  '',
  'Email address: ___________________________________________',
  '',
  'Your name and signature: _________________________________',
];

const trustedContactPerson = makePdf([
  { text: 'Trusted contact person', isTitle: true },
  { text: '' },
  ...LINES.map((text) => ({ text })),
]);

/** Forms that clients fill in on paper. */
export const publicFormRoutes = openRoutes('/media', {
  'GET /trusted-contact-person.pdf': () =>
    ok(trustedContactPerson, { 'Content-Type': 'application/pdf' }),
});
