import type { Client } from './client.ts';

/** On the home: the name of the account in front, which opens the list of all. */
export const ACCOUNT = 'home-screen-bottom-sheet-account-selector-button-account-selection';

export async function chooseAccount({ see, page }: Client, name: string | RegExp) {
  await see(ACCOUNT).click();
  await page.getByText(name).last().click();
}
