/**
 * Map tiles of a made-up town that covers the world: main roads, streets between them, lanes between
 * those, parks and ponds. Everything follows from its place alone, so that tiles fit together at
 * every zoom level.
 */

type Point = [x: number, y: number];
type Quad = [Point, Point, Point, Point];

/** Main roads lie as far apart as the tiles of this zoom level: about 2.4 km at the equator. */
const TOWN_ZOOM = 14;
const STREETS = 6;
const LANES = 4;
const TILE = 256;

/** 0 to 1, always the same for the same numbers. */
function chance(...numbers: number[]): number {
  let hash = 2166136261;
  for (const number of numbers) {
    hash = Math.imul(hash ^ (Math.round(number * 1000) | 0), 16777619);
    hash ^= hash >>> 13;
  }
  return ((Math.imul(hash, 2246822519) ^ (hash >>> 15)) >>> 0) / 2 ** 32;
}

/** A crossing of main roads, moved a little from the grid. */
const crossing = (x: number, y: number): Point => [
  x + (chance(x, y, 1) - 0.5) * 0.45,
  y + (chance(x, y, 2) - 0.5) * 0.45,
];

const between = ([ax, ay]: Point, [bx, by]: Point, part: number): Point => [
  ax + (bx - ax) * part,
  ay + (by - ay) * part,
];

/** The point that lies this far across and down in a block. */
const inside = ([a, b, c, d]: Quad, across: number, down: number) =>
  between(between(a, b, across), between(d, c, across), down);

const parts = (quad: Quad, count: number): Quad[] =>
  Array.from({ length: count * count }, (_, index) => {
    const [x, y] = [index % count, Math.floor(index / count)];
    const corner = (dx: number, dy: number) => inside(quad, (x + dx) / count, (y + dy) / count);
    return [corner(0, 0), corner(1, 0), corner(1, 1), corner(0, 1)];
  });

const shrunk = (quad: Quad, by: number): Quad => [
  inside(quad, by, by),
  inside(quad, 1 - by, by),
  inside(quad, 1 - by, 1 - by),
  inside(quad, by, 1 - by),
];

export function drawTile(zoom: number, tileX: number, tileY: number): string {
  const scale = 2 ** (zoom - TOWN_ZOOM) * TILE;
  const round = (value: number) => Math.round(value * 10) / 10;
  const place = ([x, y]: Point) =>
    `${round(x * scale - tileX * TILE)} ${round(y * scale - tileY * TILE)}`;
  const outline = (quad: Quad) => `M${quad.map(place).join('L')}Z`;
  const isNear = (quad: Quad) => {
    const xs = quad.map(([x]) => x * scale - tileX * TILE);
    const ys = quad.map(([, y]) => y * scale - tileY * TILE);
    return (
      Math.max(...xs) > -40 &&
      Math.min(...xs) < 296 &&
      Math.max(...ys) > -40 &&
      Math.min(...ys) < 296
    );
  };

  // from far away only every second, fourth … main road is drawn
  const step = 2 ** Math.max(0, 12 - zoom);
  const size = TILE / scale;
  const from = (tile: number) => Math.floor((tile * size) / step - 1) * step;
  const districts: Quad[] = [];
  for (let x = from(tileX); x <= (tileX + 1) * size + step; x += step) {
    for (let y = from(tileY); y <= (tileY + 1) * size + step; y += step) {
      districts.push([
        crossing(x, y),
        crossing(x + step, y),
        crossing(x + step, y + step),
        crossing(x, y + step),
      ]);
    }
  }

  const shapes = { park: '', water: '', house: '', lane: '', street: '', road: '' };
  for (const district of districts.filter(isNear)) {
    shapes.road += outline(district);
    if (zoom < 12) continue;
    for (const block of parts(district, STREETS).filter(isNear)) {
      const kind = chance(...block[0]);
      if (kind < 0.09) shapes.park += outline(block);
      else if (kind > 0.97) shapes.water += outline(shrunk(block, 0.15));
      if (zoom > 13) shapes.street += outline(block);
      if (zoom < 16 || kind < 0.09 || kind > 0.97) continue;
      for (const plot of parts(block, LANES).filter(isNear)) {
        shapes.lane += outline(plot);
        if (zoom > 16) shapes.house += outline(shrunk(plot, 0.2 + chance(...plot[0]) * 0.12));
      }
    }
  }

  const width = (atTownZoom: number) => round(atTownZoom * 1.45 ** (zoom - TOWN_ZOOM));
  const path = (d: string, look: string) => d && `<path d="${d}" ${look}/>`;
  const line = (d: string, color: string, points: number) =>
    path(d, `fill="none" stroke="${color}" stroke-width="${points}" stroke-linejoin="round"`);
  return [
    `<svg xmlns="http://www.w3.org/2000/svg" width="${TILE}" height="${TILE}">`,
    `<rect width="${TILE}" height="${TILE}" fill="#f2efe9"/>`,
    path(shapes.park, 'fill="#cde6c0"'),
    path(
      shapes.water,
      `fill="#a9d3ea" stroke="#a9d3ea" stroke-width="${width(6)}" stroke-linejoin="round"`,
    ),
    path(shapes.house, 'fill="#e4ddd2"'),
    line(shapes.lane, '#ffffff', width(1.4)),
    line(shapes.street, '#dcd6cb', width(3.2)),
    line(shapes.street, '#ffffff', width(2.2)),
    line(shapes.road, '#e6c877', width(6)),
    line(shapes.road, '#fbe7ad', width(4.4)),
    '</svg>',
  ].join('');
}
