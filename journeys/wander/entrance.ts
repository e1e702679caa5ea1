import type { Walker } from './walk.ts';

const LOCKED_FOR = 16 * 60_000;

/** Signs in with whatever the firm asks of this client: some patience, or a code. */
export async function enter({ page, open, signIn, see, world, id }: Walker) {
  if ((world.users.get(id)?.lockedUntil ?? 0) > world.now()) {
    world.goOn(LOCKED_FOR);
    await page.clock.setSystemTime(world.now());
  }
  await open();
  // After a restart the app may lead straight to the password.
  await signIn(id);
  const code = see('phone-mfa-item');
  await code
    .or(see('home-screen-drawer'))
    .first()
    .waitFor({ timeout: 8000 })
    .catch(() => undefined);
  if (await code.isVisible()) {
    await code.click();
    await see('code-input').fill('123456');
    await see('submit-button').click();
  }
}
