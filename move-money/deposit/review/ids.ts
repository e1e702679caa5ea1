const baseId = 'confirm-deposit';

const cardIds = (card: string) => ({
  card,
  title: `${card}-title`,
  subtitle: `${card}-subtitle`,
  footer: `${card}-footer`,
});

export const CONFIRM_DEPOSIT = {
  BACK: `${baseId}-back`,
  SCROLL: `${baseId}-scroll`,
  DESCRIPTION: `${baseId}-description`,
  CONTINUE: `${baseId}-continue`,
  EDIT_DETAILS: `${baseId}-edit-details`,
  ERROR: `${baseId}-request-error`,
  CARDS: {
    method: cardIds(`${baseId}-method`),
    account: cardIds(`${baseId}-account`),
    debitCard: cardIds(`${baseId}debit-card`),
  },
} as const;
