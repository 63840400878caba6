import { track, trackCT, type EventProperties } from '@/core/analytics/analytics';

/** Reports what a host does on the dashboard: on the main channel, and on the second if it gets it. */
export function reportOnHome(event: EventProperties, second?: EventProperties) {
  track('link_clicked', event);
  if (second) trackCT('link_clicked', { 'Event Screen': 'HomeScreen', ...second });
}
