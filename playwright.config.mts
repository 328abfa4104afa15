import { defineConfig } from '@playwright/test';
import { findChromium } from './tools/lib/chromium.mjs';

export default defineConfig({
  testDir: 'e2e',
  outputDir: 'test-results',
  // Long enough for a busy machine.
  timeout: 120_000,
  expect: { timeout: 30_000 },
  fullyParallel: true,
  // In CI a failed test is tried once more. If it passes then, the run succeeds and lists the test as flaky: mend it.
  retries: process.env.CI ? 1 : 0,
  workers: Number(process.env.TEST_WORKERS ?? 4),
  reporter: 'list',
  use: {
    viewport: { width: 844, height: 390 },
    hasTouch: true,
    locale: 'en-US',
    timezoneId: 'Europe/Berlin',
    screenshot: 'only-on-failure',
    launchOptions: {
      executablePath: findChromium() ?? undefined,
      args: ['--disable-quic', '--no-first-run', '--disable-background-networking', '--disable-component-update', '--disable-sync'],
    },
  },
});
