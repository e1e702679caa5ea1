/** Of one card among the details of a deposit. */
export const getDetailIds = (card: string) => ({
  card,
  title: `${card}-title`,
  label: `${card}-label`,
  subtitle: `${card}-subtitle`,
  footer: `${card}-footer`,
});
