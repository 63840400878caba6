import type { IncomingMessage, ServerResponse } from 'node:http';

import { resetUniverse, universeOf } from './universe';

/**
 * What people and tests steer the sandbox with, each for one device (`?device_id=`):
 * POST /sandbox/reset, a fresh world
 * POST /sandbox/world {…}, sets fields of the world (minimumVersion, abTest …)
 * POST /sandbox/script {path, status?, body?, delay?, times?}, the next answers of a path
 * POST /sandbox/send {port, data}, what a phone service would send to a port
 * POST /sandbox/reports [{port, data}], used by the app's stand-ins; GET shows them
 * GET /sandbox/requests, what the app sent
 * GET /sandbox/events, the stream that the stand-ins listen to
 */
export function control(
  request: IncomingMessage,
  response: ServerResponse,
  path: string,
  device: string,
  body: any,
): object | undefined {
  const universe = universeOf(device);
  switch (`${request.method} ${path}`) {
    case 'POST /sandbox/reset':
      resetUniverse(device);
      return { status: true };
    case 'POST /sandbox/world':
      Object.assign(universe.world, body);
      return { status: true };
    case 'POST /sandbox/script':
      universe.scripts.push(body);
      return { status: true };
    case 'POST /sandbox/send':
      universe.listeners.forEach((page) => page.write(`data: ${JSON.stringify(body)}\n\n`));
      return { status: true, listeners: universe.listeners.size };
    case 'POST /sandbox/reports':
      universe.reports.push(...body);
      return { status: true };
    case 'GET /sandbox/reports':
      return universe.reports;
    case 'GET /sandbox/requests':
      return universe.requests;
    case 'GET /sandbox/events':
      response.writeHead(200, { 'Content-Type': 'text/event-stream' });
      response.write(':\n\n');
      universe.listeners.add(response);
      response.on('close', () => universe.listeners.delete(response));
      return undefined;
    default:
      return { status: false, message: `The sandbox has no control ${request.method} ${path}` };
  }
}
