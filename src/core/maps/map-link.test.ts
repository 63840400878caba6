/*
 * Checks the links that mapLink builds. The label has brackets because encodeURIComponent leaves
 * them as they are, so they need an escape of their own; without coordinates the address is
 * searched and the label is left out.
 */
import { Platform } from 'react-native';

import { mapLink } from './map-link';

test.each([
  ['android', 'geo:0,0?q=12.9,77.6(Aster%20%28blue%29%20%26%20co)'],
  ['ios', 'https://www.openstreetmap.org/search?query=Aster%20%28blue%29%20%26%20co%4012.9%2C77.6'],
] as const)('no label cuts the link to a map on %s', (os, link) => {
  jest.replaceProperty(Platform, 'OS', os);
  expect(mapLink({ lat: 12.9, lng: 77.6 }, 'Aster (blue) & co')).toBe(link);
});

test('a place without a position is looked for by its address', () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  expect(mapLink({ address: '12 Main Road' }, 'Aster')).toBe('geo:0,0?q=12%20Main%20Road');
});
