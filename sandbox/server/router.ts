/*
 * Looks a request up in a route table, first by its whole key, then segment by segment in the
 * table's order. No match gives undefined.
 */
import type { Call, Routes } from './types';

interface Match {
  answer: Routes[string];
  params: Record<string, string>;
}

/** Finds the route of a path; a route written out wins over one with parameters. */
export function findRoute(routes: Routes, method: string, path: string): Match | undefined {
  const exact = routes[`${method} ${path}`];
  if (exact) return { answer: exact, params: {} };
  const segments = path.split('/');
  for (const [key, answer] of Object.entries(routes)) {
    const [routeMethod, pattern] = key.split(' ');
    const names = pattern.split('/');
    // Without the equal length, a longer path whose beginning fits would match too.
    if (routeMethod !== method || names.length !== segments.length) continue;
    const fits = names.every((name, i) => name.startsWith(':') || name === segments[i]);
    if (!fits) continue;
    const params: Call['params'] = {};
    names.forEach((name, i) => {
      // Decoded after splitting, so an encoded slash stays inside its parameter.
      if (name.startsWith(':')) params[name.slice(1)] = decodeURIComponent(segments[i]);
    });
    return { answer, params };
  }
  return undefined;
}
