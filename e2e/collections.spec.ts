import type { Page } from '@playwright/test';
import { STICKER_ALBUMS } from '../contract/stickers';
import { expect, test } from './fixtures';

/** Asks the backend for something in the child's name, as another of its devices would. */
const callAsChild = (page: Page, method: string, path: string, body?: object) =>
  page.evaluate(
    async ([type, address, content]) => {
      const refreshToken = JSON.parse(localStorage.getItem('authToken') ?? '""');
      const ask = async (url: string, token: string, options: RequestInit = {}) => {
        const headers = { Authorization: `Bearer ${token}`, 'Content-Type': 'application/json' };
        return (await fetch(url, { ...options, headers })).json();
      };
      const { token } = await ask('/api/user/gettoken?type=jwt', refreshToken);
      return ask(address, token, { method: type, body: content });
    },
    [method, path, body && JSON.stringify(body)] as const,
  );

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
/** On the child's home. */
const openHeroes = (page: Page) => page.getByRole('tab', { name: 'Hero stickers' }).click();
const SECTIONS = ['Award cups', 'Animations', 'Achievements'];

test('the mentor leads a new child through the collections, each section once', async ({ openApp }) => {
  const page = await openApp({ as: {}, path: '/app/collections' });
  const mentor = button(page, 'Bromli');
  await expect(mentor).toBeEnabled();
  await expect(button(page, SECTIONS[0])).toBeHidden();
  await mentor.click();
  await expect(button(page, SECTIONS[0])).toBeVisible();
  // The heroes have a tab of their own on the child's home.
  await expect(button(page, 'Hero stickers')).toBeHidden();
  for (const name of SECTIONS) {
    await button(page, name).click();
    await expect(button(page, name)).toBeHidden();
    await button(page, 'Close').last().click();
  }

  await page.goto('/app/collections');
  await expect(button(page, SECTIONS[2])).toBeVisible();
  // No section pulses any more, and the mentor only comes when his button is pressed.
  const endless = () => document.getAnimations().filter(({ effect }) => effect?.getTiming().iterations === Infinity);
  await expect.poll(() => page.evaluate(endless)).toEqual([]);
  await expect(mentor.last()).toBeEnabled();
});

test('a won sticker drops into its place and is opened once', async ({ openApp, backend }) => {
  const page = await openApp({ as: {}, path: '/app/' });
  const { card } = await callAsChild(page, 'GET', '/collection/card/situational?for_free=true');
  await page.reload();
  const openings = async () => (await backend.requests('/collection/card/ajax/open/')).map(({ path }) => path);

  await openHeroes(page);
  const sticker = button(page, card.name);
  await expect(sticker).toBeEnabled();
  await expect.poll(openings).toEqual([`/collection/card/ajax/open/${card.id}`]);

  await page.goto('/app/');
  await openHeroes(page);
  await button(page, STICKER_ALBUMS.find(({ collectionId }) => collectionId === card.collection_id)!.name).click();
  await sticker.click();
  // The large card lies over everything, and a touch anywhere puts it away.
  await expect(button(page, 'Close')).toHaveCount(2);
  expect(await openings()).toHaveLength(1);
});

test('a bought sticker drops into its place as soon as its time has come', async ({ openApp, backend }) => {
  const page = await openApp({ as: {}, path: 'about:blank' });
  // The last hero's stickers are out of sight at first.
  const { collectionId, firstCardId } = STICKER_ALBUMS.at(-1)!;
  const purchase = { id: firstCardId, bought: true, bought_time: Date.now() };
  await page.route('**/collection/list.json*', async route => {
    const response = await route.fetch();
    const json = await response.json();
    const { cards } = json.collections.find(({ id }: { id: number }) => id === collectionId);
    Object.assign(cards[0], { purchase, opening_duration: 12 });
    await route.fulfill({ response, json });
  });
  await page.goto('/app/');
  await openHeroes(page);
  const openings = async () => (await backend.requests('/collection/card/ajax/open/')).map(({ path }) => path);
  await expect.poll(openings).toEqual([`/collection/card/ajax/open/${firstCardId}`]);
});

test('achievements tell what is missing, and won clips can be watched again', async ({ openApp }) => {
  const page = await openApp({ as: { solved: 1 }, path: '/app/collections' });
  for (const id of ['zm4a9EWQlRdRZe72', 'LnmprQjVDgdXz30Z']) {
    await callAsChild(page, 'POST', '/service/training/api/user/animation', { id });
  }
  await button(page, 'Bromli').click();
  await button(page, SECTIONS[2]).click();
  const badge = button(page, 'Curious mind');
  await expect(badge).toContainText('2/10');
  await badge.click();
  await expect(page.getByRole('progressbar')).toBeVisible();
  await page.getByRole('dialog').click({ position: { x: 5, y: 380 } });
  await expect(page.getByRole('dialog')).toBeHidden();
  await button(page, 'Close').last().click();

  await button(page, SECTIONS[1]).click();
  const clips = page.getByRole('button', { name: /^Animations \d+/ });
  await expect(clips).toHaveCount(1);
  await clips.click();
  await expect(page.locator('video')).toHaveCount(1);
  await expect
    .poll(() => page.locator('video').evaluate((video: HTMLVideoElement) => video.currentTime))
    .toBeGreaterThan(0);
});
