const baseId = 'debit-card';

export const DEBIT_CARD_ID = {
  BASE: baseId,
  BACK: `${baseId}-back`,
  TITLE: `${baseId}-title`,
  CONTINUE: `${baseId}-continue`,
  LOADING: `${baseId}loading-view`,
  REMOVE_DIALOG: `${baseId}-card-deleted`,
  CARD: {
    card: `${baseId}-card`,
    title: `${baseId}-card-title`,
    subtitle: `${baseId}-card-subtitle`,
  },
  EXPIRY: `${baseId}-card-expiry`,
  TYPE: `${baseId}-card-type`,
  EXPIRED: `${baseId}-card-expired-text`,
  DELETE: `${baseId}-card-expired-delete`,
  ADD: { card: 'add-card', title: 'add-card-title', subtitle: 'add-card-subtitle' },
} as const;
