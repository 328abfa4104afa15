import type { Page } from '@playwright/test';
import type { Backend } from './backend';
import { expect, test } from './fixtures';
import { passParentGate, readGate, typeDigits } from './passParentGate';

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();

/** The page that shows every control; like all that is meant for grown-ups, it lies behind the gate. */
const KIT = { path: '/app/kit' };
const openGateForAll = (backend: Backend) => backend.control('app-config', { experiments: { noParentGate: true } });

test('the gate keeps a child out, and stays open for a moment after a grown-up', async ({ openApp }) => {
  const page = await openApp(KIT);
  const kit = page.getByText('ZBasicButton', { exact: true });
  await typeDigits(page, (await readGate(page)).reverse());
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await expect(kit).toHaveCount(0);

  await page.goto(KIT.path);
  await passParentGate(page);
  await expect(kit).toBeVisible();
  await press(page, 'Gate');
  await expect(page.getByText('Enter digits:')).toHaveCount(0);
});

test('a notice closes by its icon, beside it, by Escape and by back, not by a tap on itself', async ({
  openApp,
  backend,
}) => {
  await openGateForAll(backend);
  const page = await openApp(KIT);
  const notice = page.getByText('A framed notice');
  const ways = [
    () => press(page, 'Close'),
    () => page.mouse.click(5, 380),
    () => page.keyboard.press('Escape'),
    () => page.goBack(),
  ];
  for (const close of ways) {
    await press(page, 'Framed');
    await notice.click();
    await expect(notice).toBeVisible();
    await close();
    await expect(notice).toHaveCount(0);
  }
  await press(page, 'EditUserModal');
  await page.getByLabel('Surname').press('Escape');
  await expect(page.getByLabel('Surname')).toHaveCount(0);
});

test('music waits for the first touch', async ({ openApp, backend, page }) => {
  await openGateForAll(backend);
  // The page reports by the console, as `page.evaluate` would count as a touch.
  await page.addInitScript(() => {
    const { start } = AudioBufferSourceNode.prototype;
    AudioBufferSourceNode.prototype.start = function (...when) {
      if (this.loop) {
        console.log(`music: ${this.context.state}`);
        this.context.addEventListener('statechange', () => console.log(`music: ${this.context.state}`));
      }
      start.apply(this, when);
    };
  });
  const hear = (state: string) => page.waitForEvent('console', message => message.text() === `music: ${state}`);
  const isWaiting = hear('suspended');
  await openApp(KIT);
  await isWaiting;
  const isPlaying = hear('running');
  await press(page, 'Plain close');
  await isPlaying;
});
