/*
 * Loads the theme's modules afresh for a given bundle id and checks the colours and styles that
 * come out. The imports here are types only and load nothing, so the modules first run inside
 * `edition`, after the id is set.
 */
import type * as Palettes from './palettes';
import type * as Theme from './theme';
import type * as Typography from './typography';

function edition(bundleId: string) {
  process.env.TEST_BUNDLE_ID = bundleId;
  let tables!: typeof Palettes & typeof Theme & typeof Typography;
  // The palette is chosen while its module runs. From the usual module cache, the second edition
  // would get the first one's colours.
  jest.isolateModules(() => {
    tables = { ...require('./palettes'), ...require('./theme'), ...require('./typography') };
  });
  delete process.env.TEST_BUNDLE_ID;
  return tables;
}

test('each edition draws in its own colours', () => {
  const operator = edition('com.velmora.pelio');
  const carMaker = edition('com.krmotor.pelio');
  expect(operator.theme['color-background-primary']).toBe('#10a310');
  expect(operator.typography.title1TintedPrimary.color).toBe('#10a310');
  expect(carMaker.theme['color-background-primary']).toBe('#e10013');
  expect(carMaker.typography.title1TintedPrimary.color).toBe('#e10013');
  expect(carMaker.operatorPalette.primary06).toBe('#10a310');
  expect(carMaker.palette.error201).toBeUndefined();
});

test('the tables hold every name, and no colour or style is missing', () => {
  const { theme, typography } = edition('com.velmora.pelio');
  expect(Object.values(theme).filter((colour) => /^#[0-9a-f]{6}$/.test(colour))).toHaveLength(42);
  // 99 is the sum of the variants of all bases: 4 for `display`, 3 for `h1`, 9 for `title1` and so
  // on.
  expect(Object.values(typography).filter((style) => style.color)).toHaveLength(99);
});
