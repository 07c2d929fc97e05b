import assert from 'node:assert/strict';
import { browserTest } from './harness';

for (const opener of ['Opções', 'Diálogo com título']) {
  browserTest(
    `"${opener}" keeps the keyboard's focus inside and gives it back`,
    'phones have no gallery',
    async ({ app }) => {
      await app.open('/gallery#Sheets');
      const button = app.page.getByRole('button', { name: opener });
      await button.press('Enter');
      const dialog = app.page.getByRole('dialog').last();
      await app.page.waitForFunction(() => document.activeElement?.closest('[role=dialog]'));
      // Only a dialog that has faded in takes the Escape key.
      await app.page.waitForFunction(() => document.getAnimations().length === 0);

      const stops = await dialog.getByRole('button').count();
      for (let presses = 0; presses <= stops; presses++) {
        await app.page.keyboard.press('Tab');
        assert.ok(await dialog.locator(':focus').count(), 'the focus left the dialog');
      }
      await app.page.keyboard.press('Escape');
      await dialog.waitFor({ state: 'detached' });
      await app.page.waitForFunction(
        (name) => document.activeElement?.textContent === name,
        opener,
      );
    },
  );
}
