import { settings } from '@/core/config/settings';

import { startingHosts } from '../../sandbox/worlds/hosts';

/** The sandbox's hosts, so that a sample shows what its servers send. */
export const sandboxHosts = startingHosts();

/** An answer of the sandbox as the app reads it, with the pictures of the sandbox that runs. */
export function fromSandbox<Value>(read: (answer: unknown) => Value | undefined, answer: object) {
  const text = JSON.stringify(answer).replace(/http:\/\/localhost:\d+/g, settings.vlApiHost);
  return read(JSON.parse(text)) as Value;
}
