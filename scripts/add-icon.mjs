// npm run icon -- chevron-right: copies an icon into the app's table. Names: pictogrammers.com/library/mdi
import { readFileSync, writeFileSync } from 'node:fs';

import * as icons from '@mdi/js';
import { format, resolveConfig } from 'prettier';

import { stop } from './run.mjs';

const file = 'src/components/icon/icon-paths.ts';
const names = process.argv.slice(2);
if (!names.length) stop('Name the icons to add, as in: npm run icon -- chevron-right');

const exportName = (name) =>
  `mdi-${name}`.replace(/-([a-z0-9])/g, (_, letter) => letter.toUpperCase());

/**
 * Only the text before the table is carried over. The table itself is written anew from the
 * entries read below, so an entry that the pattern misses would be dropped.
 */
const [head] = readFileSync(file, 'utf8').split('export const iconPaths');
const paths = Object.fromEntries(
  [...readFileSync(file, 'utf8').matchAll(/^ {2}'?([a-z0-9-]+)'?:\s+'(.*)',$/gm)].map(
    ([, name, path]) => [name, path],
  ),
);
for (const name of names) {
  const path = icons[exportName(name)];
  // An unknown name ends the command before anything is written, even when the names before it
  // were found.
  if (!path) {
    // Looks for names with the same first word and turns them back: "mdiChevronRight" becomes
    // "-Chevron-Right", then "chevron-right".
    const word = exportName(name.split('-')[0]);
    const alike = Object.keys(icons)
      .filter((known) => known.startsWith(word))
      .map((known) =>
        known
          .slice(3)
          .replace(/([A-Z]|\d+)/g, '-$1')
          .slice(1)
          .toLowerCase(),
      );
    stop(`There is no icon "${name}". Alike: ${alike.slice(0, 30).join(', ') || 'none'}.`);
  }
  paths[name] = path;
}
const lines = Object.keys(paths)
  .sort()
  .map((name) => `'${name}': '${paths[name]}',`);
const text = `${head}export const iconPaths = {\n${lines.join('\n')}\n} as const;\n`;
writeFileSync(file, await format(text, { ...(await resolveConfig(file)), parser: 'typescript' }));
console.log(`${names.join(', ')}: ready to use in <Icon name="…" />`);
