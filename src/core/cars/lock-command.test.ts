/*
 * Checks how a button's title becomes a lock command: first from the title alone, then from what
 * the car offers when the title names no command.
 */
import { lockCommand } from './lock-command';

const offering = (...commands: string[]) => ({
  menu_actions: { lock: commands.includes('lock'), unlock: commands.includes('unlock') },
  locations: [],
  onboarding_phase_2_enable: false,
});

test.each([
  ['Unlock Car', 'unlock'],
  ['LOCK my car', 'lock'],
  ['कार अनलॉक करें', 'unlock'],
  ['कार लॉक करें', 'lock'],
  ['Buka Kunci Mobil', 'unlock'],
  ['Kunci Mobil', 'lock'],
  ['فتح السيارة', 'unlock'],
  ['Open it', undefined],
  ['', undefined],
])('“%s” means %s, whatever the car offers', (title, command) => {
  // The car offers both commands, so the fallback can't choose one: "Open it" gives undefined.
  expect(lockCommand(title, offering('lock', 'unlock'))).toBe(command);
});

test('with another title, the only command that a car offers is meant', () => {
  expect(lockCommand('Ouvrir', offering('unlock'))).toBe('unlock');
  expect(lockCommand('Fermer', offering('lock'))).toBe('lock');
  expect(lockCommand('Ouvrir', offering())).toBeUndefined();
  expect(lockCommand('Ouvrir')).toBeUndefined();
});
