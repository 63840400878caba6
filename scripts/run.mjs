import { spawn, spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import {
  cpSync,
  existsSync,
  mkdtempSync,
  readFileSync,
  rmSync,
  symlinkSync,
  writeFileSync,
} from 'node:fs';
import { createRequire } from 'node:module';
import { createServer } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

const { loadSettings, root } = createRequire(import.meta.url)('./settings.cjs');

export { loadSettings, root };

/** Ends the command with one plain sentence. */
export function stop(message) {
  console.error(`\n${message}`);
  process.exit(1);
}

/** The first release, in each line of Node.js, on which the bundler runs. */
const firstReleases = { 20: [19, 4], 22: [13, 0], 24: [3, 0] };

export function needNode() {
  const { node } = process.versions;
  const [major, minor, patch] = node.split('.').map(Number);
  const [firstMinor, firstPatch] = firstReleases[major] ?? [major > 24 ? 0 : Infinity, 0];
  if (minor > firstMinor || (minor === firstMinor && patch >= firstPatch)) return;
  stop(`This needs Node.js 20.19.4, 22.13, 24.3 or a later release of these; you have ${node}.`);
}

/** Installs the packages when they are missing or the lock file has changed since. */
export function installPackages() {
  const stamp = join(root, 'node_modules', '.installed');
  const lock = createHash('sha1')
    .update(readFileSync(join(root, 'package-lock.json')))
    .digest('hex');
  if (existsSync(stamp) && readFileSync(stamp, 'utf8') === lock) return;
  console.log('Installing packages …');
  const { status } = spawnSync('npm', ['ci', '--no-audit', '--no-fund'], {
    cwd: root,
    stdio: ['ignore', 'inherit', 'inherit'],
  });
  if (status !== 0) stop('The packages could not be installed: see the lines above.');
  rmSync(stamp, { force: true });
  writeFileSync(stamp, lock);
}

export async function needPort(port, setting) {
  const free = await new Promise((resolve) => {
    const server = createServer()
      .once('error', () => resolve(false))
      .once('listening', () => server.close(() => resolve(true)))
      .listen(port, 'localhost');
  });
  if (!free) stop(`Port ${port} is taken. Free it, or set ${setting} to another one.`);
}

/** Runs a program of node_modules/.bin, and resolves with its exit code and all that it printed. */
export function run(program, args, { env = {}, quiet = false, cwd = root } = {}) {
  return new Promise((resolve) => {
    const child = spawn(join(root, 'node_modules', '.bin', program), args, {
      cwd,
      env: { ...process.env, ...env },
      stdio: ['ignore', quiet ? 'pipe' : 'inherit', quiet ? 'pipe' : 'inherit'],
    });
    let output = '';
    child.stdout?.on('data', (text) => (output += text));
    child.stderr?.on('data', (text) => (output += text));
    child.on('close', (code) => resolve({ code: code ?? 1, output }));
  });
}

/** Works in a copy of the project that is thrown away again, with the same packages. */
export async function inCopy(work) {
  const folder = mkdtempSync(join(tmpdir(), 'host-app-'));
  const parts = [
    'src',
    'public',
    'app.config.ts',
    'package.json',
    'babel.config.js',
    'tsconfig.json',
  ];
  try {
    for (const part of parts) cpSync(join(root, part), join(folder, part), { recursive: true });
    symlinkSync(join(root, 'node_modules'), join(folder, 'node_modules'));
    return await work(folder);
  } finally {
    rmSync(folder, { recursive: true, force: true });
  }
}

/** A Chromium on PATH or in the setting CHROMIUM. */
export function findBrowser() {
  const { CHROMIUM } = process.env;
  if (CHROMIUM && !existsSync(CHROMIUM))
    stop(`CHROMIUM is set to ${CHROMIUM}: no browser is there.`);
  if (CHROMIUM) return CHROMIUM;
  const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];
  for (const name of names) {
    const { stdout } = spawnSync('which', [name], { encoding: 'utf8' });
    if (stdout?.trim()) return stdout.trim();
  }
  return undefined;
}

/** The browser for tests, installed where the system's package manager can. */
export function needBrowser() {
  const found = findBrowser();
  if (found) return found;
  const isRoot = process.getuid?.() === 0;
  if (isRoot && spawnSync('which', ['apt-get']).status === 0) {
    console.log('Installing a browser for the tests …');
    const options = { stdio: ['ignore', 'ignore', 'inherit'] };
    spawnSync('apt-get', ['update'], options);
    spawnSync('apt-get', ['install', '-y', 'chromium', 'fonts-noto-core'], options);
  }
  return (
    findBrowser() ??
    stop('The browser flows need Chromium: install it, or set CHROMIUM to the path of one.')
  );
}
