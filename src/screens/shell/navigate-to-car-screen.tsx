/*
 * Asks on mount for the way to a car, showing a spinner meanwhile. If the car may be navigated to,
 * it opens a map link and goes back; otherwise an alert gives one of two reasons and its button
 * leads to the tabs.
 */
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';

import { Wheel } from '@/components/base/wheel';
import { track } from '@/core/analytics/analytics';
import { sameId } from '@/core/api/read';
import { getNavigationDetails } from '@/core/cars/navigation-details';
import { mapLink } from '@/core/maps/map-link';
import { useAppSelector } from '@/core/store/hooks';
import { useAppNavigation, useRouteParams } from '@/navigation/routes/use-app-navigation';
import { alerts } from '@/platform/alerts';
import { app } from '@/platform/app';
import { translate } from '@/translations/translate';

const report = (activity: string) => void track('link_clicked', { activity });

/** Leads on to the map at the place where a car stands, or says why it can't. */
export function NavigateToCarScreen() {
  const { carId } = useRouteParams('NavigateToCarScreen');
  const { navigate, goBack } = useAppNavigation();
  const cars = useAppSelector(({ Car }) => Car.items);
  const selected = useAppSelector(({ App }) => App.carId);

  const refuse = (reason: 'issues-serving-booking' | 'issues-vehicle-tracking') =>
    alerts.show({
      title: translate('drawer', 'cant-navigate'),
      message: translate('drawer', reason),
      buttons: [{ text: translate('common', 'ok'), onPress: () => navigate('AppTabStack') }],
      dismissable: false,
    });

  const locate = useEffectEvent(async (isShown: () => boolean) => {
    report('Navigate_car');
    // The route's id comes first; an empty one falls back to the car selected in the store.
    const car = cars.find(({ id }) => sameId(id, carId || selected));
    try {
      const { navigate: found, status, ...place } = await getNavigationDetails(car);
      // The screen may have gone during the request; then neither a map nor an alert should
      // appear.
      if (!isShown()) return;
      if (found) {
        const isOpen = await app.open(mapLink(place, car?.name ?? 'Your car'));
        // Thrown into the catch below, so a map that won't open ends in the same alert as a failed
        // request.
        if (!isOpen) throw new Error('There is no map to open');
        goBack();
      } else if (status === 'live_booking') {
        refuse('issues-serving-booking');
      } else {
        // Capital N for a refusal in the answer; the catch reports with a small n.
        report('Navigate_car_failed');
        refuse('issues-vehicle-tracking');
      }
    } catch {
      if (!isShown()) return;
      report('navigate_car_failed');
      refuse('issues-vehicle-tracking');
    }
  });

  // locate gets a function and not the flag itself, whose value would stay true after unmounting.
  useEffect(() => {
    let shown = true;
    void locate(() => shown);
    return () => {
      shown = false;
    };
  }, []);

  return (
    <View style={styles.screen}>
      <Wheel size="large" />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
