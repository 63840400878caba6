import { track, trackCT, type EventProperties } from '@/core/analytics/analytics';

/** Reports what a host does on the dashboard, on the main channel and on the second: some only on one. */
export function reportOnHome(event?: EventProperties, second?: EventProperties) {
  if (event) track('link_clicked', event);
  if (second) trackCT('link_clicked', { 'Event Screen': 'HomeScreen', ...second });
}
