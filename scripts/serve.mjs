// Serves a built browser app: node scripts/serve.mjs dist/web 8090
import { existsSync, readFileSync, statSync } from 'node:fs';
import { createServer } from 'node:http';
import { extname, join, normalize, resolve } from 'node:path';
import { fileURLToPath } from 'node:url';
import { gzipSync } from 'node:zlib';

const types = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript',
  '.css': 'text/css',
  '.json': 'application/json',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.woff2': 'font/woff2',
  '.ico': 'image/x-icon',
};
/**
 * Holds each file after its first reading and does not look at the disk again: a new build at the
 * same paths shows only after a restart.
 */
const packed = new Map();

/** The path that is asked for. A broken one is nobody's file. */
function pathOf(request) {
  try {
    // The base only makes the bare path parseable. Malformed escapes such as "/%zz" throw, and are
    // answered as "/".
    return normalize(decodeURIComponent(new URL(request.url, 'http://app').pathname));
  } catch {
    return '/';
  }
}

/** The file's bytes, compressed as a real server would send them. */
function read(file) {
  if (!packed.has(file)) {
    const bytes = readFileSync(file);
    // PNG data is compressed already, so it goes out as it is.
    packed.set(file, extname(file) === '.png' ? { bytes } : { bytes: gzipSync(bytes), gzip: true });
  }
  return packed.get(file);
}

export function serve(folder, port) {
  const top = resolve(folder);
  const server = createServer((request, response) => {
    const asked = join(top, pathOf(request));
    const isFile = asked.startsWith(top) && existsSync(asked) && statSync(asked).isFile();
    // Any path without a file gets index.html with status 200, so the app's own routes can be
    // opened directly. "/" takes this way too, being a folder.
    const file = isFile ? asked : join(top, 'index.html');
    const { bytes, gzip } = read(file);
    response.writeHead(200, {
      'Content-Type': types[extname(file)] ?? 'application/octet-stream',
      ...(gzip && { 'Content-Encoding': 'gzip' }),
    });
    response.end(bytes);
  });
  // Resolves once the port is listening, so a caller can open a page straight away and close the
  // server later.
  return new Promise((done) => server.listen(port, 'localhost', () => done(server)));
}

// True only when started from the command line, not when the bench imports serve().
if (process.argv[1] === fileURLToPath(import.meta.url)) {
  await serve(process.argv[2] ?? 'dist/web', Number(process.argv[3] ?? 8090));
}
