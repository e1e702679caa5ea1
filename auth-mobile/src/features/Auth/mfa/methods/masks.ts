/** Only the end of the number, enough for its owner. */
export const maskPhoneNumber = (number: string) => `•••• ••••• ${number.slice(-4)}`;

const EMAIL = /^(.*)([a-z]{2}@[a-z]{2})(.*)([a-z]{2})$/;

const hide = (text: string) => text.replace(/./gu, '•');

/** Leaves the letters around the "@" and the last two. An address of another form stays as it is. */
export const maskEmailAddress = (address: string) =>
  address.replace(
    EMAIL,
    (_, start: string, middle: string, domain: string, end: string) =>
      hide(start) + middle + hide(domain) + end,
  );
