export const casl = {
  header: 'Electronic messages',
  agree: 'Agree',
  skip: 'Skip',
};
