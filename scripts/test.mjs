// npm test: installs what is missing and runs every check. npm test -- lint unit runs only those named.
import {
  inCopy,
  installPackages,
  loadSettings,
  needBrowser,
  needNode,
  needPort,
  run,
  stop,
} from './run.mjs';

needNode();
installPackages();
process.env.SANDBOX_PORT ??= '4020';
process.env.APP_PORT ??= '8090';
loadSettings({ example: true });

const tsc = (project) => () =>
  run('../typescript-7/bin/tsc', ['--project', project], { quiet: true });

/** The native projects are made from the settings in a copy that is thrown away again. */
const nativeProjects = () =>
  inCopy((folder) =>
    run('expo', ['prebuild', '--no-install'], {
      quiet: true,
      cwd: folder,
      env: { CI: '1', EXPO_NO_GIT_STATUS: '1' },
    }),
  );

const exportBundle = (platform) => () =>
  run('expo', ['export', '--platform', platform, '--output-dir', `dist/${platform}`], {
    quiet: true,
  });

async function flows() {
  process.env.CHROMIUM = needBrowser();
  await needPort(Number(process.env.SANDBOX_PORT), 'SANDBOX_PORT');
  await needPort(Number(process.env.APP_PORT), 'APP_PORT');
  return run('playwright', ['test'], { quiet: true });
}

/** Checks of one row run side by side; the browser flows have the machine to themselves. */
const rows = [
  {
    types: tsc('tsconfig.json'),
    'types-native': tsc('tsconfig.native.json'),
    lint: () =>
      run(
        'eslint',
        ['--cache', '--cache-location', 'node_modules/.cache/eslint/', '--max-warnings', '0', '.'],
        { quiet: true },
      ),
    format: () =>
      run('prettier', ['--check', '--cache', '--log-level', 'warn', '.'], { quiet: true }),
    unused: () => run('knip', [], { quiet: true }),
    unit: () => run('jest', ['--silent'], { quiet: true }),
    web: exportBundle('web'),
  },
  { flows },
  { android: exportBundle('android'), ios: exportBundle('ios'), 'native-projects': nativeProjects },
];

/** For a quick look while working: the unit tests that the change since main can touch. */
const changed = () =>
  run('jest', ['--silent', '--passWithNoTests', '--changedSince', 'origin/main'], { quiet: true });

const names = [...rows.flatMap((row) => Object.keys(row)), 'changed'];
const asked = process.argv.slice(2);
const unknown = asked.find((name) => !names.includes(name));
if (unknown) stop(`There is no check "${unknown}". There are: ${names.join(', ')}.`);
// the flows run against the built app, which has to be today's
if (asked.includes('flows')) asked.push('web');

let passed = 0;
let failed = 0;

async function check(name, work) {
  const start = Date.now();
  const { code, output } = await work();
  const seconds = ((Date.now() - start) / 1000).toFixed(0);
  console.log(`${code === 0 ? 'ok    ' : 'FAILED'} ${name} (${seconds} s)`);
  if (code !== 0) console.log(output.slice(-20_000));
  // the test runners' own counts, where a check is one
  const count = (word) =>
    Number(new RegExp(`^\\s*(?:Tests:.*?\\s)?(\\d+) ${word}`, 'm').exec(output)?.[1] ?? 0);
  passed += count('passed') || (code === 0 ? 1 : 0);
  failed += count('failed') || (code === 0 ? 0 : 1);
}

if (asked.includes('changed')) await check('changed', changed);
for (const row of rows) {
  const wanted = Object.entries(row).filter(([name]) => !asked.length || asked.includes(name));
  await Promise.all(wanted.map(([name, work]) => check(name, work)));
}
console.log(`\n${passed} passed, ${failed} failed`);
process.exit(failed ? 1 : 0);
