// npm run bench: how soon the browser app is useful, beside an empty app on the same libraries. It
// reports and fails nothing.
import { spawn } from 'node:child_process';
import { cpSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { gzipSync } from 'node:zlib';

import {
  inCopy,
  installPackages,
  loadSettings,
  needBrowser,
  needNode,
  needPort,
  root,
  run,
  stop,
} from '../run.mjs';
import { serve } from '../serve.mjs';

const RUNS = 9;
const appPort = 8092;
const emptyPort = 8093;

needNode();
installPackages();
// Has to be set before loadSettings, which reads the port from the environment and moves
// localhost:4010 and 4011 in the settings to 4040 and 4041.
process.env.SANDBOX_PORT ??= '4040';
const settings = loadSettings({ example: true });
const sandboxPort = Number(settings.SANDBOX_PORT);
const browserPath = needBrowser();
// Checked before the builds, so that a taken port ends the command early.
for (const port of [appPort, emptyPort, sandboxPort]) await needPort(port, 'SANDBOX_PORT');

async function build(folder, options) {
  // An absolute path in the project, so that a build run inside the throwaway copy still leaves
  // its result here after the copy is gone.
  const target = join(root, 'dist', folder);
  const { code, output } = await run(
    'expo',
    ['export', '--platform', 'web', '--output-dir', target],
    { quiet: true, ...options },
  );
  if (code) stop(`The ${folder} app could not be built:\n${output.slice(-3000)}`);
}

console.log('Building …');
await build('bench');
// The empty app needs another "main" in package.json, so it is built in a copy and the project's
// own manifest stays as it is. The build's promise is returned because inCopy removes the folder
// as soon as this work is done.
await inCopy((copy) => {
  const entry = 'scripts/bench/empty-app.tsx';
  cpSync(join(root, entry), join(copy, 'src', 'empty-app.tsx'));
  const manifest = JSON.parse(readFileSync(join(copy, 'package.json'), 'utf8'));
  writeFileSync(
    join(copy, 'package.json'),
    JSON.stringify({ ...manifest, main: 'src/empty-app.tsx' }),
  );
  return build('bench-empty', { cwd: copy });
});

const servers = [await serve(join(root, 'dist/bench'), appPort)];
servers.push(await serve(join(root, 'dist/bench-empty'), emptyPort));
const sandbox = spawn(join(root, 'node_modules/.bin/tsx'), ['sandbox/main.ts'], {
  cwd: root,
  env: settings,
  stdio: 'ignore',
});
const { chromium } = await import('playwright-core');
const browser = await chromium.launch({
  executablePath: browserPath,
  args: ['--disable-background-networking', '--disable-component-update', '--disable-sync'],
});

/** Makes each of the page's calls wait, to see how many of them the first screen waits for in a row. */
const DELAY = 500;
/**
 * The delay is posted under the device id that the page then sends as x-sandbox-device, which ties
 * it to that one opening.
 */
const slowDown = (device) =>
  fetch(`http://localhost:${sandboxPort}/sandbox/script?device_id=${device}`, {
    method: 'POST',
    body: JSON.stringify({ path: '/', delay: DELAY, times: 1000 }),
  });

/** Looked for in every frame: the browser driver's own waiting looks every half second. */
const isUseful = (text) => globalThis.document.body?.textContent.includes(text);

/** Opens the page in a browser without a cache, and waits for the text that makes it useful. */
async function open(port, text, stored = {}, { slow = false } = {}) {
  const device = `bench-${Math.random()}`;
  // Comes before the page is opened, so that its very first call is already delayed.
  if (slow) await slowDown(device);
  const context = await browser.newContext({
    viewport: { width: 390, height: 844 },
    extraHTTPHeaders: { 'x-sandbox-device': device },
  });
  const page = await context.newPage();
  // Runs before the page's own scripts, so the app finds the stored session when it starts.
  await page.addInitScript((items) => Object.assign(localStorage, items), stored);
  // The clock starts after the context and the page are made, so their cost is not counted.
  const start = performance.now();
  await page.goto(`http://localhost:${port}/`, { waitUntil: 'commit' });
  await page.waitForFunction(isUseful, text, { polling: 'raf', timeout: 30_000 });
  const time = performance.now() - start;
  // Adds up the compressed sizes of the scripts loaded so far. Parts of the app that the first
  // screen did not ask for are not in it.
  const script = await page.evaluate(() =>
    performance
      .getEntriesByType('resource')
      .filter(({ name }) => name.endsWith('.js'))
      .reduce((sum, { encodedBodySize }) => sum + encodedBodySize, 0),
  );
  await context.close();
  return { time, script };
}

/**
 * Each row holds the arguments of open() in order: port, text to wait for and, where needed, what
 * localStorage holds.
 */
const cases = {
  'empty app': [emptyPort, 'Empty'],
  'signed out, landing': [appPort, 'Your car can earn for you'],
  'signed in, home': [
    appPort,
    'is in demand',
    { 'vl-auth-token': 'token-1', LOGIN_SESSION: new Date().toISOString() },
  ],
};

/**
 * With nine values this takes index 4, the fifth smallest. An even count would give the upper of
 * the two middle ones.
 */
const median = (values) => values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)];

try {
  const results = Object.fromEntries(Object.keys(cases).map((name) => [name, []]));
  // side by side, so that a busy moment of the machine hits all alike; the first round warms up
  for (let round = 0; round <= RUNS; round += 1) {
    for (const [name, args] of Object.entries(cases)) {
      const result = await open(...args);
      // Round 0 is run but not kept, so the loop makes RUNS + 1 rounds and leaves RUNS results for
      // each case.
      if (round) results[name].push(result);
    }
  }
  const empty = median(results['empty app'].map(({ time }) => time));
  console.log(`\nUntil the first useful screen (median of ${RUNS}):`);
  for (const [name, all] of Object.entries(results)) {
    const time = median(all.map((result) => result.time));
    const [port, text, stored] = cases[name];
    // Calls made together cost one delay between them, while calls that wait for each other cost
    // one each. If a median of 800 ms grows to 2300 ms, the extra 1500 ms over a DELAY of 500
    // means 3 calls in a row.
    const slow = await open(port, text, stored, { slow: true });
    const depth = Math.round((slow.time - time) / DELAY);
    const { script } = all[0];
    console.log(
      `  ${name.padEnd(20)} ${time.toFixed(0).padStart(5)} ms  ${(time / empty).toFixed(2)} × empty  ` +
        `${(script / 1024).toFixed(0)} KB of compressed scripts  ${depth} calls in a row`,
    );
  }
  console.log('\nScripts of the whole app, compressed:');
  const folder = join(root, 'dist/bench/_expo/static/js/web');
  // Counts every file in the folder, loaded by the first screen or not. The files lie there
  // unpacked, so they are compressed here to compare with the sizes above.
  for (const file of readdirSync(folder)) {
    const size = gzipSync(readFileSync(join(folder, file))).length / 1024;
    console.log(`  ${size.toFixed(0).padStart(5)} KB  ${file.replace(/-[0-9a-f]{32}\.js$/, '')}`);
  }
} finally {
  // Also reached when an opening times out, so that the browser and the sandbox process do not
  // outlive the command.
  await browser.close();
  servers.forEach((server) => server.close());
  sandbox.kill();
}
process.exit(0);
