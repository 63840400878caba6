/*
 * Sets up the browser tests: Playwright starts the sandbox and a server for dist/web, waits for
 * their ports, then runs the flows at a phone's size. Nothing here builds dist/web, so that must
 * be done before.
 */
import { defineConfig } from '@playwright/test';

const browser = process.env.CHROMIUM || '/usr/bin/chromium';
const appPort = Number(process.env.APP_PORT || 8090);
/**
 * The sandbox also listens on the next port, so appPort must differ from both.
 */
const sandboxPort = Number(process.env.SANDBOX_PORT || 4020);

/** The flows run against the built browser app (dist/web) and a sandbox of their own. */
export default defineConfig({
  testDir: 'e2e',
  fullyParallel: true,
  workers: 4,
  retries: process.env.CI ? 1 : 0,
  timeout: 60_000,
  expect: { timeout: 10_000 },
  reporter: 'list',
  use: {
    baseURL: `http://localhost:${appPort}`,
    viewport: { width: 390, height: 844 },
    hasTouch: true,
    locale: 'en-IN',
    timezoneId: 'Asia/Kolkata',
    trace: 'retain-on-failure',
    launchOptions: {
      executablePath: browser,
      args: ['--disable-background-networking', '--disable-component-update', '--disable-sync'],
    },
  },
  webServer: [
    {
      command: 'npx tsx sandbox/main.ts',
      port: sandboxPort,
      env: { SANDBOX_PORT: String(sandboxPort) },
    },
    { command: `node scripts/serve.mjs dist/web ${appPort}`, port: appPort },
  ],
});
