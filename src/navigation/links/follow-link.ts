import type { Dispatch } from 'react';

import type { NotificationAction } from '@/core/notifications/notification-context';

import { splitLink } from '../routes/cut-link';
import type { Around } from '../routes/find-place';
import { reportLink } from '../routes/handle-links';
import { mounts } from '../routes/mounts';
import { openPlace } from '../routes/navigation-service';

import { readAddress } from './address';
import { launch } from './launch';
import { routeBelow } from './link-table';
import { matchLink } from './match-link';

type Record = Dispatch<NotificationAction>;

/** The container opens the launch link itself, once: it comes and goes with the session. */
let isLaunched = false;

/** A link that a host followed before he signed in, and that opens when he has. */
let waiting: string | undefined;

export const launchLink = () => (isLaunched ? null : launch.link);

/** Whether the next container begins at its first page, not at one that a link leads to. */
export const beginsAtFirstPage = async () => !splitLink((await launchLink()) ?? '').words.length;

/** Opens what the path table knows; the rest is recorded for the link router of the home screen. */
export function followLink(link: string, root: Around, record: Record, isOpen = false) {
  const target = readAddress(link, root);
  if (target) {
    if (!isOpen) openPlace({ navigator: root, path: target.path }, target.params, routeBelow);
    reportLink(link);
    return;
  }
  const { words } = splitLink(link);
  if (matchLink(words)?.inside === 'AppStack') waiting = link;
  else if (words.length && !(words[0] in mounts)) {
    record({ type: 'initialLinkPresent', payload: link });
  }
}

/** For each new container: the launch link is already open in it, a waiting one is not. */
export async function followFirstLinks(root: Around, record: Record) {
  const link = waiting;
  waiting = undefined;
  if (link) followLink(link, root, record);

  if (isLaunched) return;
  isLaunched = true;
  const launched = await launch.link;
  if (launched && !launch.isReload) followLink(launched, root, record, true);
}
