export const loading = {
  subTitle: 'This should only take a moment.',
};
