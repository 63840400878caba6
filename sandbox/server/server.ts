/*
 * Serves a route table over HTTP and takes each request through fixed stages. The device is found
 * first, because it decides which universe, and so which world, is used. Paths under /sandbox/ go
 * to control; others are recorded, may get a scripted answer, and otherwise reach their route with
 * the world and the host of the token. Answers leave through reply, except for the event stream,
 * which control keeps open.
 */
import { createReadStream, existsSync } from 'node:fs';
import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import { setTimeout as wait } from 'node:timers/promises';

import { control } from './control';
import { findRoute } from './router';
import { Refusal, type FileAnswer, type Routes } from './types';
import { takeScript, universeOf } from './universe';

const cors = {
  'Access-Control-Allow-Origin': '*',
  'Access-Control-Allow-Headers': '*, Authorization',
  'Access-Control-Allow-Methods': '*',
  'Access-Control-Max-Age': '600',
};

const contentTypes: Record<string, string> = {
  png: 'image/png',
  webm: 'video/webm',
  pdf: 'application/pdf',
  svg: 'image/svg+xml',
  html: 'text/html; charset=utf-8',
  js: 'text/javascript; charset=utf-8',
};

/**
 * An empty body gives undefined, JSON its value, and anything else the text itself.
 */
async function readBody(request: IncomingMessage): Promise<any> {
  const chunks: Buffer[] = [];
  for await (const chunk of request) chunks.push(chunk);
  const text = Buffer.concat(chunks).toString('utf8');
  try {
    return text ? JSON.parse(text) : undefined;
  } catch {
    return text;
  }
}

/**
 * The shape of the body decides: an object with `file` is streamed, text goes out as SVG or HTML,
 * and the rest as JSON.
 */
function reply(response: ServerResponse, status: number, body: unknown) {
  if (typeof body === 'object' && body !== null && 'file' in body) {
    const { file } = body as FileAnswer;
    // Checked before the head is written, since the status cannot change afterwards.
    if (!existsSync(file)) return reply(response, 404, { message: `No file ${file}` });
    response.writeHead(status, {
      ...cors,
      'Content-Type': contentTypes[file.split('.').at(-1) ?? ''] ?? 'application/octet-stream',
    });
    createReadStream(file).pipe(response);
    return undefined;
  }
  const isText = typeof body === 'string';
  const textType = isText && body.startsWith('<svg') ? contentTypes.svg : contentTypes.html;
  response.writeHead(status, { ...cors, 'Content-Type': isText ? textType : 'application/json' });
  response.end(isText ? body : JSON.stringify(body));
  return undefined;
}

async function handle(
  api: string,
  routes: Routes,
  request: IncomingMessage,
  response: ServerResponse,
) {
  const { pathname, searchParams } = new URL(request.url ?? '/', 'http://sandbox');
  const method = request.method ?? 'GET';
  // Preflight requests end here, so they are not recorded and use up no script.
  if (method === 'OPTIONS') return reply(response, 204, '');

  const query = Object.fromEntries(searchParams);
  const body = await readBody(request);
  // The first value that is not empty wins, the header before the query and the body.
  const device = String(
    request.headers['x-sandbox-device'] || query.device_id || body?.device_id || 'shared',
  );
  if (pathname.startsWith('/sandbox/')) {
    // Set beforehand because control writes the head of the event stream itself; Node merges these
    // headers into it.
    Object.entries(cors).forEach(([name, value]) => response.setHeader(name, value));
    const answer = control(request, response, pathname, device, body);
    return answer && reply(response, 200, answer);
  }

  const universe = universeOf(device);
  // Recorded before scripts and routes, so requests that are scripted or have no route are listed
  // too.
  universe.requests.push({ method, path: pathname, query, body, headers: request.headers });
  const script = takeScript(universe, pathname);
  if (script?.delay) await wait(script.delay);
  // A script with only a delay slows the request and lets its route answer. One with only a status
  // sends an empty object.
  if (script?.status || script?.body !== undefined) {
    return reply(response, script.status ?? 200, script.body ?? {});
  }

  const route = findRoute(routes, method, pathname);
  if (!route) {
    const message = `The sandbox's ${api} has no route ${method} ${pathname}`;
    console.warn(message);
    return reply(response, 501, { status: false, message });
  }
  const { headers } = request;
  const token = headers['auth-token'] || headers.auth_token || query.auth_token || body?.auth_token;
  const host = universe.world.hosts.find(({ user }) => user.auth_token === token);
  const { params, answer } = route;
  try {
    const call = { method, path: pathname, params, query, body, headers: request.headers };
    // The await has to stay inside the try, or a rejected promise of a route would miss the catch.
    return reply(response, 200, await answer({ ...call, world: universe.world, host }));
  } catch (failure) {
    // A Refusal is an answer that a route chose; other failures are logged and become a 500.
    if (failure instanceof Refusal) return reply(response, failure.status, failure.body);
    console.error(failure);
    return reply(response, 500, { status: false, message: String(failure) });
  }
}

/** One of the two APIs, on this machine only. */
export function listen(api: string, port: number, routes: Routes): Promise<void> {
  const server = createServer((request, response) => void handle(api, routes, request, response));
  return new Promise((resolve, reject) => {
    // A port that is in use rejects the promise instead of leaving it open.
    server.once('error', reject);
    server.listen(port, 'localhost', resolve);
  });
}
