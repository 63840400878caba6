import type { ServerResponse } from 'node:http';

import { newWorld } from '../worlds/world';

/** Decides what the next calls of a path get, in place of their real answer. */
export interface Script {
  /** A piece of the path. */
  path: string;
  status?: number;
  body?: unknown;
  /** Milliseconds before the answer. */
  delay?: number;
  /** How many calls it applies to; one when not told. */
  times?: number;
}

/** Each device has a world of its own, so that browsers and tests don't disturb each other. */
export interface Universe {
  world: ReturnType<typeof newWorld>;
  scripts: Script[];
  requests: { method: string; path: string; query: object; body: unknown; headers: object }[];
  reports: { port: string; data: unknown }[];
  /** Pages that listen for what a phone service would send. */
  listeners: Set<ServerResponse>;
}

const universes = new Map<string, Universe>();

const newUniverse = (): Universe => ({
  world: newWorld(),
  scripts: [],
  requests: [],
  reports: [],
  listeners: new Set(),
});

export function universeOf(device: string): Universe {
  const found = universes.get(device) ?? newUniverse();
  universes.set(device, found);
  return found;
}

export function resetUniverse(device: string) {
  const { listeners } = universeOf(device);
  universes.set(device, { ...newUniverse(), listeners });
}

/** The script that applies to this call, used up by one. */
export function takeScript({ scripts }: Universe, path: string): Script | undefined {
  const index = scripts.findIndex((script) => path.includes(script.path));
  if (index < 0) return undefined;
  const script = scripts[index];
  script.times = (script.times ?? 1) - 1;
  if (script.times <= 0) scripts.splice(index, 1);
  return script;
}
