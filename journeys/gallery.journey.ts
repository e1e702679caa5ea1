import assert from 'node:assert/strict';
import { journey } from './support/journey.ts';

const SMALLEST = { width: 320, height: 568 };

for (const theme of ['light', 'dark']) {
  journey(
    `every component draws without a complaint, ${theme}`,
    async ({ page, origin }) => {
      const warnings: string[] = [];
      page.on('console', (message) => {
        if (message.type() === 'warning') warnings.push(message.text());
      });
      await page.goto(origin);
      const names = await page.getByRole('link').allTextContents();
      assert.ok(names.length > 20);
      await page.setViewportSize(SMALLEST);
      for (const name of names) {
        await page.goto(`${origin}/#${name}/${theme}`);
        await page.reload();
        // Drawn, and at rest for two frames.
        await page.waitForFunction(() => document.querySelectorAll('#root div').length > 8);
        await page.evaluate(
          () => new Promise((done) => requestAnimationFrame(() => requestAnimationFrame(done))),
        );
        assert.deepEqual(warnings, [], name);
      }
    },
    { isGallery: true },
  );
}
