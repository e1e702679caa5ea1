const baseId = 'edit-deposit';

const cardIds = (card: string) => ({
  card: `${baseId}-${card}`,
  title: `${baseId}-${card}-title`,
  subtitle: `${baseId}-${card}-subtitle`,
  footer: `${baseId}-${card}-footer`,
});

export const EDIT_DEPOSIT = {
  BACK: `${baseId}-back`,
  SCROLL: `${baseId}-scroll`,
  DESCRIPTION: `${baseId}-description`,
  CONTINUE: `${baseId}-continue`,
  NEW_DEPOSIT: `${baseId}-new-deposit`,
  CARDS: {
    account: cardIds('account'),
    debitCard: cardIds('debit-card'),
    amount: {
      quickSelect: `${baseId}-quick-select`,
      input: `${baseId}-input`,
      description: `${baseId}-amount-description`,
      quickSelectTitle: `${baseId}-quick-select-title`,
    },
  },
} as const;
