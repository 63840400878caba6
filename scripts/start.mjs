// npm start: installs what is missing, then runs the sandbox and the app in the browser.
import { spawn } from 'node:child_process';
import { join } from 'node:path';

import { installPackages, loadSettings, needNode, needPort, root } from './run.mjs';

needNode();
installPackages();
const settings = loadSettings();
const appPort = Number(process.env.APP_PORT || 8081);
const sandboxPort = Number(settings.SANDBOX_PORT);
await needPort(sandboxPort, 'SANDBOX_PORT');
// loadSettings points a second address of the sandbox at the next port, so both have to be free.
await needPort(sandboxPort + 1, 'SANDBOX_PORT');
await needPort(appPort, 'APP_PORT');

const programs = [
  ['tsx', ['watch', '--clear-screen=false', 'sandbox/main.ts']],
  ['expo', ['start', '--web', '--localhost', '--port', String(appPort)]],
];
const children = programs.map(([program, args]) =>
  spawn(join(root, 'node_modules', '.bin', program), args, {
    cwd: root,
    stdio: 'inherit',
    env: { ...settings, BROWSER: 'none', CI: 'false' },
  }),
);
console.log(`\nOpen http://localhost:${appPort} (the first page takes a moment to build).`);

/**
 * Tied to each child's exit as well as to the signals: when one program ends, the other is stopped
 * too. With these handlers a signal no longer ends this process by itself; it ends once both
 * children are gone.
 */
const end = () => children.forEach((child) => child.kill());
children.forEach((child) => child.on('exit', end));
process.on('SIGINT', end);
process.on('SIGTERM', end);
