export const common = {
  next: 'Next',
  skip: 'Skip',
  saving: 'Saving',
  ok: 'OK',
  goBack: 'Go back',
  logout: 'Log out',
  account: { sd: 'self-directed', sorv: 'Sorvest' },
  weekdays: {
    0: { full: 'Sunday' },
    1: { full: 'Monday' },
    2: { full: 'Tuesday' },
    3: { full: 'Wednesday' },
    4: { full: 'Thursday' },
    5: { full: 'Friday' },
    6: { full: 'Saturday' },
  },
};
