import { canPay } from '../routes/handle-links';
import type { RouteName } from '../routes/params';

import { codecs, commonPaths, id, signedInPaths, signedOutPaths } from './link-table';

export interface LinkTarget {
  route: RouteName;
  params?: Record<string, unknown>;
  /** The navigator that must be there: some screens exist signed in and signed out. */
  inside: RouteName;
}

const tables = { AppStack: signedInPaths, AuthStack: signedOutPaths, CommonStack: commonPaths };

const patterns = Object.entries(tables).flatMap(([inside, paths]) =>
  Object.entries(paths).map(([pattern, route]) => ({
    inside: inside as RouteName,
    route,
    parts: pattern.split('/').map((part) => {
      const [, name, optional] = /^:(\w+)(\??)$/.exec(part) ?? [];
      return { part, name, optional: Boolean(optional) };
    }),
  })),
);

type Pattern = (typeof patterns)[number];

const codecOf = (route: RouteName, name: string) => codecs[route]?.[name] ?? id;

function readParams({ route, parts }: Pattern, words: string[]) {
  if (words.length > parts.length) return undefined;
  const params: Record<string, unknown> = {};
  for (const [index, { part, name, optional }] of parts.entries()) {
    const word = words[index];
    if (!name) {
      if (word !== part) return undefined;
      continue;
    }
    if (!word && !optional) return undefined;
    const value = word ? codecOf(route, name).read(word) : null;
    if (value === undefined && !optional) return undefined;
    if (value !== undefined && value !== null) params[name] = value;
  }
  return params;
}

/** What the path table says of a path that is split at its slashes and decoded. */
export function matchLink(words: string[]): LinkTarget | undefined {
  for (const pattern of patterns) {
    const params = readParams(pattern, words);
    if (!params) continue;
    const { route, inside } = pattern;
    if (route === 'LumapaySelectionScreen' && !canPay(params)) return undefined;
    return { route, inside, params: Object.keys(params).length ? params : undefined };
  }
  return undefined;
}

/** The link to the last route of a path, if the table has one that can hold its parameters. */
export function linkTo(path: RouteName[], params: Record<string, unknown> = {}) {
  const route = path.at(-1) as RouteName;
  const pattern = patterns.find((known) => known.route === route && path.includes(known.inside));
  if (!pattern) return undefined;
  const words: string[] = [];
  for (const { part, name, optional } of pattern.parts) {
    const word = name ? codecOf(route, name).write(params[name]) : part;
    if (word) words.push(encodeURIComponent(word));
    else if (optional) break;
    else return undefined;
  }
  return words.join('/');
}

/** Whether a route is known by its parameters, so that an address without them leads nowhere. */
export const isKnownByParams = (name: RouteName) =>
  patterns.some(
    ({ route, parts }) => route === name && parts.some((part) => part.name && !part.optional),
  );
