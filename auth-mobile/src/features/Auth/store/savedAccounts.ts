import type { SavedAccount } from './authState';

const toKey = (username: string) => username.trim().toLowerCase();

/** The service takes a user id in any letter case. */
export const isSameUser = (one: string, other: string) => toKey(one) === toKey(other);

export const findAccount = (accounts: SavedAccount[], username: string) =>
  accounts.find((account) => isSameUser(account.username, username));
