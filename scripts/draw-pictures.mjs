// Draws the SVG files of pictures/ as the PNG files that the app and the sandbox server show.
//
//   node scripts/draw-pictures.mjs            all of them
//   node scripts/draw-pictures.mjs offline    those whose path contains "offline"
//
// pictures/<tenant>/  → src/assets/<tenant>/ at 1x, 2x and 3x; width and height are in points
//                       (the icons of the launcher, browser tab and splash have one size)
// pictures/sandbox/   → sandbox/pictures/ once; width and height are in pixels
// pictures/parts/     cars, people and marks for other pictures: <use href="parts/car.svg" …/>
//
// A new picture of the app is drawn with this script and named in src/assets/velmora-pictures.ts.
//
// A picture of the operator that shows its green is drawn in the car maker's red as well, unless
// pictures/krmotor/ has its own file or the picture says data-colours="fixed". The red one is named
// in src/assets/krmotor-pictures.ts.
import { mkdir, readFile, readdir, writeFile } from 'node:fs/promises';
import { dirname, join } from 'node:path';
import sharp from 'sharp';

const SOURCES = 'pictures';
const ONE_SIZE = /\/(app-icon|adaptive-icon|notification-icon|favicon|splash)\.svg$/;
const GREEN_TO_RED = {
  '#e6ffea': '#fdf2f3',
  '#b9fac2': '#f7c2c7',
  '#8bf095': '#f2929a',
  '#55e05f': '#ec626d',
  '#28c72d': '#e63140',
  '#10a310': '#e10013',
  '#0b7a07': '#cb0000',
  '#0c5906': '#9a0000',
  '#0d4207': '#680000',
  '#0d2e07': '#360000',
};

async function svgFiles(folder) {
  const entries = await readdir(join(SOURCES, folder), { recursive: true });
  return entries.filter((name) => name.endsWith('.svg')).sort();
}

/** The picture's SVG text with every part that it uses put in place. */
async function readPicture(path) {
  let svg = await readFile(join(SOURCES, path), 'utf8');
  for (const [use, part, attributes] of svg.matchAll(/<use href="([^"#]+\.svg)"([^>]*)\/>/g)) {
    svg = svg.replace(use, `<g${attributes}>${await readPicture(part)}</g>`);
  }
  return svg;
}

const inRed = (svg) => svg.replace(/#[0-9a-f]{6}/g, (colour) => GREEN_TO_RED[colour] ?? colour);

async function drawPng(svg, file, scale) {
  const png = await sharp(Buffer.from(svg), { density: 72 * scale })
    .png({ palette: true, quality: 90, effort: 10 })
    .toBuffer();
  await mkdir(dirname(file), { recursive: true });
  await writeFile(file, png);
}

async function drawForApp(svg, path) {
  const name = join('src/assets', path.replace(/\.svg$/, ''));
  const scales = ONE_SIZE.test(path) ? [1] : [1, 2, 3];
  for (const scale of scales) {
    await drawPng(svg, `${name}${scale === 1 ? '' : `@${scale}x`}.png`, scale);
  }
}

const wanted = process.argv[2] ?? '';
const ownOfCarMaker = new Set(await svgFiles('krmotor'));

for (const name of await svgFiles('velmora')) {
  if (!name.includes(wanted)) continue;
  const svg = await readPicture(join('velmora', name));
  await drawForApp(svg, join('velmora', name));
  const red = inRed(svg);
  if (red !== svg && !svg.includes('data-colours="fixed"') && !ownOfCarMaker.has(name)) {
    await drawForApp(red, join('krmotor', name));
  }
}
for (const name of ownOfCarMaker) {
  if (name.includes(wanted))
    await drawForApp(await readPicture(join('krmotor', name)), join('krmotor', name));
}
for (const name of await svgFiles('sandbox')) {
  if (!name.includes(wanted)) continue;
  await drawPng(
    await readPicture(join('sandbox', name)),
    join('sandbox/pictures', name.replace(/\.svg$/, '.png')),
    1,
  );
}
