import { test as base, type Page } from '@playwright/test';
import { Backend } from './backend';

interface Fixtures {
  /** Opens the app with cleared data, or as a child of the backend that `fields` of the profile describe. */
  openApp(options?: { as?: object; path?: string }): Promise<Page>;
}

/** Tests in a real browser, each with the backend of its worker, which starts every test empty. */
export const test = base.extend<Fixtures, { backend: Backend }>({
  backend: [
    // biome-ignore lint/correctness/noEmptyPattern: the test tool reads the needed fixtures from this pattern.
    async ({}, use) => {
      const backend = await Backend.start();
      await use(backend);
      await backend.stop();
    },
    { scope: 'worker' },
  ],

  baseURL: ({ backend }, use) => use(backend.url),

  openApp: async ({ page, backend }, use) => {
    await backend.control('reset');
    await use(async ({ as, path = '/app/' } = {}) => {
      if (as) {
        const { refresh_token } = await backend.addUser(as);
        await page.addInitScript(token => {
          if (!localStorage.getItem('authToken')) localStorage.setItem('authToken', JSON.stringify(token));
        }, refresh_token);
      }
      await page.goto(path);
      return page;
    });
  },
});

export { expect } from '@playwright/test';
