/*
 * Draws the row that leads the host to the selected car. A press fetches the navigation details
 * and shows them in an alert, whose button opens the map if the answer allows it. Failures on the
 * way end in the same refusal alert, whether they come before the popup or after it.
 */
import { useState } from 'react';

import { DrawerIcons } from '@/components/pictures/drawer-icons';
import { track } from '@/core/analytics/analytics';
import { getNavigationDetails } from '@/core/cars/navigation-details';
import type { HostCar } from '@/core/cars/types';
import { mapLink } from '@/core/maps/map-link';
import { alerts } from '@/platform/alerts';
import { app } from '@/platform/app';
import { translate } from '@/translations/translate';

import { DrawerEntry } from './drawer-entry';

const report = (activity: string) => void track('link_clicked', { activity });

function refuse() {
  report('navigate_car_failed');
  alerts.show({
    title: translate('drawer', 'cant-navigate'),
    message: translate('drawer', 'issues-vehicle-tracking'),
    buttons: [{ text: translate('common', 'ok') }],
  });
}

/** Asks where the selected car stands, and offers the way there. */
export function NavigateToCar({ currentCar }: { currentCar: HostCar | undefined }) {
  const [asking, setAsking] = useState(false);

  async function ask() {
    report('Navigate_car');
    const { navigate, popup_details: popup, ...place } = await getNavigationDetails(currentCar);
    // Without a title or a message the alert would be blank; throwing leads to the catch in press,
    // and so to refuse.
    if (!popup?.title && !popup?.message) throw new Error('The answer says nothing to the host');
    // Runs from the alert's button, when press is no longer waiting and its catch can't help, so a
    // map that doesn't open is refused right here.
    const openMap = async () => {
      report('cta_on_navigation_popup_to_track_car');
      if (!(await app.open(mapLink(place, currentCar?.name ?? 'Your car')))) refuse();
    };
    alerts.show({
      title: popup.title ?? '',
      message: popup.message,
      buttons: [
        {
          text: popup.cta ?? translate('common', 'ok'),
          onPress: navigate ? () => void openMap() : undefined,
        },
      ],
    });
  }

  async function press() {
    setAsking(true);
    try {
      await ask();
    } catch {
      refuse();
    }
    // Reached after an answer and after a caught error alike, so the row doesn't stay loading. The
    // alert isn't awaited and may still be open.
    setAsking(false);
  }

  return (
    <DrawerEntry
      icon={DrawerIcons.NavigateToCarIcon}
      title={translate('drawer', 'navigate-to-car')}
      testID="drawer-navigate-to-car"
      loading={asking}
      onPress={() => void press()}
    />
  );
}
