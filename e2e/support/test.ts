import { test as base, expect, type Page } from '@playwright/test';

const sandboxAddress = `http://localhost:${process.env.SANDBOX_PORT || 4020}/sandbox`;

/** Steers this test's own world in the sandbox: see sandbox/server/control.ts. */
export class Sandbox {
  constructor(
    private readonly page: Page,
    readonly device: string,
  ) {}

  private async call(method: 'GET' | 'POST', path: string, data?: object) {
    const answer = await this.page.request.fetch(
      `${sandboxAddress}/${path}?device_id=${this.device}`,
      { method, data },
    );
    return answer.json();
  }

  /** Sets fields of the world, before or while the app runs. */
  world = (fields: object) => this.call('POST', 'world', fields);
  /** Decides the next answers of a path. */
  script = (script: {
    path: string;
    status?: number;
    body?: object;
    delay?: number;
    times?: number;
  }) => this.call('POST', 'script', script);
  /** What a phone service (push, say) would send to a port. */
  send = (port: string, data: unknown) => this.call('POST', 'send', { port, data });
  /** What the app handed to its stand-ins for phone services. */
  reports = (port: string): Promise<any[]> =>
    this.call('GET', 'reports').then((all) =>
      all.filter((report: any) => report.port === port).map((report: any) => report.data),
    );
  /** What the app sent to the APIs. */
  requests = (path: string): Promise<any[]> =>
    this.call('GET', 'requests').then((all) =>
      all.filter((request: any) => request.path.includes(path)),
    );
}

interface Fixtures {
  sandbox: Sandbox;
  /** Values that the browser's storage holds before the app starts. */
  stored: Record<string, string>;
}

/** A browser of its own with a world of its own; an error in its console fails the test. */
export const test = base.extend<Fixtures>({
  stored: [{}, { option: true }],
  sandbox: async ({ page, context, stored }, use, info) => {
    const device = `test-${info.testId}-${info.retry}-${Date.now()}`;
    await context.setExtraHTTPHeaders({ 'x-sandbox-device': device });
    await context.addInitScript(
      (items) => {
        // the pages inside the app's page have no storage
        if (window !== window.top || localStorage.getItem('device-id')) return;
        Object.entries(items).forEach(([key, value]) => localStorage.setItem(key, value));
      },
      // a session without the moment of its sign-in counts as expired
      { 'device-id': device, LOGIN_SESSION: JSON.stringify(new Date()), ...stored },
    );
    const errors: string[] = [];
    page.on('pageerror', (error) => errors.push(String(error)));
    page.on('console', (message) => {
      // the browser itself reports every answer that is not a success
      const own = !message.text().startsWith('Failed to load resource');
      if (message.type() === 'error' && own) errors.push(message.text());
    });
    await use(new Sandbox(page, device));
    expect(errors, 'errors in the browser console').toEqual([]);
  },
});

export { expect };
