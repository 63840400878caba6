/*
 * Turns what happens in the sheet into analytics events. A pick goes out through both track and
 * trackCT, each with its own fields, while closing goes through track alone. The visitor's context
 * is the base of these events.
 */
import { track, trackCT } from '@/core/analytics/analytics';
import { useEventContext } from '@/core/analytics/use-event-context';

import type { City } from './use-visitor-city';

/** What visitors do with the sheet for their language and city. */
export function useFrameEvents() {
  const context = useEventContext();
  const { city, locale } = context;
  // The fields come after the context, so a newly picked city or locale replaces the one held
  // before the pick.
  const report = (fields: object) => void track('link_clicked', { ...context, ...fields });
  const reportClick = (fields: object) =>
    void trackCT('link_clicked', { activity: 'click', city, locale, ...fields });

  return {
    closed(choice: string) {
      const { device_id } = context;
      const screenName = `${choice}_selection`;
      void track('link_clicked', { device_id, activity: 'close_button', screenName });
    },
    // The two calls name the city differently: track gets its link name, trackCT the name shown.
    cityPicked({ name, city_link_name }: City) {
      const screenName = 'city_selection';
      report({ activity: 'city_selected', screenName, city: city_link_name });
      reportClick({
        'Event Screen': 'CitySelectionModal',
        category_id: 'city_selected',
        city: name,
        values: name,
      });
    },
    languagePicked(chosen: string) {
      const screenName = 'language_selection';
      report({ activity: 'language_selected', screenName, locale: chosen });
      reportClick({
        'Event Screen': 'LanguageSelectionModal',
        category_id: 'language_selected',
        locale: chosen,
        values: chosen,
      });
    },
  };
}
