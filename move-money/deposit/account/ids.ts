const baseId = 'funds-accounts';

export const FUNDS_ACCOUNTS = {
  HEADER: `${baseId}-header`,
  TITLE: `${baseId}-title`,
  CONTINUE: `${baseId}-continue`,
  EMPTY: `${baseId}-empty-option_list-message`,
  CARD: {
    card: `${baseId}-card`,
    title: `${baseId}-card-title`,
    subtitle: `${baseId}-card-subtitle`,
    footer: `${baseId}-card-footer`,
  },
  CARD_SELECTED: {
    card: `${baseId}-card-selected`,
    title: `${baseId}-card-selected-title`,
    subtitle: `${baseId}-card-selected-subtitle`,
    footer: `${baseId}-card-selected-footer`,
  },
  STATUS_LABEL: `${baseId}-status-label`,
  RESP_WARNING: `${baseId}-resp-warning`,
} as const;
