import { inEveryLanguage } from '@/translations/translate';

import type { HostCar } from './types';

type LockCommand = 'lock' | 'unlock';

const commands: LockCommand[] = ['unlock', 'lock'];

/**
 * What a button of the server does to a car's doors. Only its title tells: by its first word, which
 * is enough in English, or as we name the command in one of our languages. With any other title the
 * car must leave no choice: a wrong guess would open a car that should be locked.
 */
export function lockCommand(title = '', car?: HostCar): LockCommand | undefined {
  const given = title.trim().toLowerCase();
  const isNamed = (command: LockCommand) =>
    given.split(' ')[0] === command ||
    [
      ...inEveryLanguage('drawer', command),
      ...inEveryLanguage('home', `${command}-car`),
      ...inEveryLanguage('stacks', `${command}-car`),
    ].some((name) => name.toLowerCase() === given);
  const offered = commands.filter((command) => car?.menu_actions?.[command]);
  return commands.find(isNamed) ?? (offered.length === 1 ? offered[0] : undefined);
}
