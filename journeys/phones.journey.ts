import { test } from 'node:test';
import { createMockServer, createWorld } from '@tolvar/mock-server';
import { startPhone } from './phone/phone.ts';

for (const system of ['android', 'ios'] as const) {
  test(`the bundle for ${system} starts, signs a client in and shows a quote`, async (story) => {
    const firm = createMockServer({ world: createWorld(), port: 0 });
    const origin = `http://localhost:${await firm.listen()}`;
    const { see, press, fill, swipe, turnOff } = startPhone(system, firm.settingsOf(origin));
    story.after(() => {
      turnOff();
      return firm.close();
    });

    await press('get-started-action');
    await press('log-in-title-box');
    await fill('sign-in-screen', 'averyplain');
    await fill('sign-in-screen-password', 'Maple-2468');
    await press('sign-in-screen-submit');
    await see('home-total-equity', '$50,000.00');
    await swipe();

    await press('positions-tab-section-0-position-card-pressable-touchable');
    await see('quote-details-modal-general-info-price-last-price', '$');
    await swipe();
  });
}
