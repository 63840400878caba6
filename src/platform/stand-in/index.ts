import { whenIdle } from '@/platform/idle';

/**
 * The browser build has no phone service behind some ports. Their stand-ins hand what they get to
 * the sandbox, where it can be seen, and take from it what a phone service would send.
 */
const address = process.env.EXPO_PUBLIC_SANDBOX;

/** Reports that are still to be sent. */
let reports: { port: string; data: unknown }[] = [];

function sendReports() {
  const body = JSON.stringify(reports);
  reports = [];
  fetch(`${address}/sandbox/reports?${deviceQuery()}`, { method: 'POST', body }).catch(() => {});
}

type Listener = (data: any) => void;
const listeners = new Map<string, Set<Listener>>();
let source: EventSource | undefined;

const deviceQuery = () =>
  `device_id=${encodeURIComponent(localStorage.getItem('device-id') ?? '')}`;

function receive({ data }: MessageEvent<string>) {
  const message = JSON.parse(data) as { port: string; data: unknown };
  listeners.get(message.port)?.forEach((listener) => listener(message.data));
}

export const standIn = {
  /** Whether there is a sandbox to play the phone's services. */
  available: () => Boolean(address),

  report(port: string, data: unknown) {
    if (!address) return;
    // the start alone makes a dozen: they go together, and keep no screen waiting
    if (!reports.length) whenIdle(sendReports);
    reports.push({ port, data });
  },

  /** What the phone's service would answer, or nothing without a sandbox to play it. */
  async ask<Answer>(port: string, question: unknown): Promise<Answer | undefined> {
    if (!address) return undefined;
    const answer = await fetch(`${address}/phone-services/${port}?${deviceQuery()}`, {
      method: 'POST',
      body: JSON.stringify({ question }),
    });
    return answer.json();
  },

  /** Calls the listener with everything that the sandbox sends to the port. */
  listen(port: string, listener: Listener) {
    if (!address) return () => {};
    if (!source) {
      source = new EventSource(`${address}/sandbox/events?${deviceQuery()}`);
      source.onmessage = receive;
    }
    const all = listeners.get(port) ?? new Set();
    listeners.set(port, all.add(listener));
    return () => all.delete(listener);
  },
};
