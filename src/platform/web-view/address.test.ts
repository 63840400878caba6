/*
 * Pins down which addresses a page may load, and whether a link stays in the page, goes to the
 * system or leads nowhere.
 */
import { linkKind, webAddress } from './address';

test('a page loads web addresses only', () => {
  expect(webAddress(' https://velmora.example/in ')).toBe('https://velmora.example/in');
  for (const other of ['', 'javascript:alert(1)', 'file:///data/secrets', 'velmora.example']) {
    expect(webAddress(other)).toBe('');
  }
});

// The mixed-case script address shows that a scheme is compared without regard to case.
test.each([
  ['https://velmora.example', 'page'],
  ['about:srcdoc', 'page'],
  ['tel:+919000000001', 'system'],
  ['mailto:help@velmora.example', 'system'],
  ['upi://pay?pa=velmora', 'system'],
  ['file:///data/secrets', 'refused'],
  ['content://contacts/1', 'refused'],
  ['JavaScript:alert(1)', 'refused'],
])('a link to %s: %s', (address, kind) => expect(linkKind(address)).toBe(kind));
