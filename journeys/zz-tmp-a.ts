import { createMockServer, createWorld } from '@tolvar/mock-server';
import { openBrowser } from './support/browser.ts';
const browser = await openBrowser();
async function run(name: string, buildSettings: Record<string, string>, tell: (c: any) => Promise<void>, init?: string) {
  const world = createWorld();
  const firm = createMockServer({ world, staticFolder: process.env.WEB ?? '/tmp/web-a', port: 0, buildSettings } as never);
  const origin = `http://localhost:${await firm.listen()}`;
  const page = await (await browser.newContext({ viewport: { width: 390, height: 844 }, hasTouch: true })).newPage();
  if (init) await page.addInitScript(init);
  page.on('console', (m) => ['error', 'warning'].includes(m.type()) && console.log('E', m.text().slice(0, 300)));
  page.on('pageerror', (e) => console.log('PE', String(e).slice(0, 300)));
  page.setDefaultTimeout(8000);
  await page.goto(origin);
  const see = (id: string) => page.getByTestId(id).filter({ visible: true }).first();
  const signIn = async (id: string) => { await see('sign-in-screen').fill(id); await see('sign-in-screen-password').fill('Maple-2468'); await see('sign-in-screen-submit').click(); };
  const logs = () => firm.log.filter((l: any) => /identity|authentication|gmpkey/.test(l.path)).map((l: any) => `${l.method} ${l.path.replace('/identity','')} ${l.status} ${l.note ?? ''}`).join('\n   ');
  try {
    await see('get-started-action').click();
    await see('log-in-title-box').click();
    await tell({ page, see, signIn, world, firm, logs, origin });
    console.log('OK', name);
  } catch (e) { console.log('FAILED', name, String(e).slice(0, 600)); await page.screenshot({ path: `/tmp/fail-${name}.png` }); console.log(logs()); }
  await firm.close().catch(() => {});
}
const FINGER = "window.__phone = { biometrics: { available: ['TouchId'] } }";
const away = (s: number) => `(() => { const now = Date.now; Date.now = () => now() + ${s}000; document.dispatchEvent(new Event('visibilitychange')); })()`;
const only = process.argv[2];
const story = (name: string, ...rest: [any, any, string?]) => !only || name.includes(only) ? run(name, ...rest) : undefined;

await story('other', {}, async ({ page, see, signIn, world }: any) => {
  await signIn('averyplain');
  await see('biometric-setup-screen-confirm').click();
  await see('terms-of-use-scroll-to-end').click();
  await see('terms-of-use-accept-active').click();
  await see('alert-button-0').click();
  await see('home-screen-drawer').click();
  await see('engine-drawer-content-log-out').click();
  await see('-dialog-log-out').click();
  await see('sign-in-screen-submit').waitFor();
  await page.waitForTimeout(600);
  await signIn('averycodes');
  await see('phone-mfa-item').click();
  await see('code-input').fill('123456');
  await see('submit-button').click();
  await see('home-screen-drawer').click();
  await see('engine-drawer-content-settings-icon-button').click();
  await page.getByText('Biometrics', { exact: true }).click();
  await page.waitForTimeout(600);
  await page.screenshot({ path: '/tmp/o1.png' });
  await see('biometric-biometry-switch').click();
  await page.waitForTimeout(600);
  await page.screenshot({ path: '/tmp/o2.png' });
  await page.getByText('OK', { exact: true }).click();
  await see('terms-of-use-scroll-to-end').click();
  await page.evaluate("window.__phone.biometrics.failure = { name: 'SERVER_RESPONSE' }");
  await see('terms-of-use-accept-active').click();
  await page.waitForTimeout(600);
  await page.screenshot({ path: '/tmp/o3.png' });
  await see('alert-button-0').click();
  await page.waitForTimeout(600);
  await page.screenshot({ path: '/tmp/o4.png' });
  await see('alert-button-0').click();
  await page.waitForTimeout(600);
  await page.screenshot({ path: '/tmp/o5.png' });
}, FINGER);

await browser.close(); process.exit(0);
