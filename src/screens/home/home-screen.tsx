import { useEffect } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { MenuButton } from '@/components/header/menu-button';
import { Notification } from '@/components/notification-router/notification';
import { sameId } from '@/core/api/read';
import { appActions } from '@/core/app/app-actions';
import { tenantSettings } from '@/core/config/tenant-settings';
import { programDetailsActions } from '@/core/programme/program-details-actions';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { handleLinks, type Feedback } from '@/navigation/routes/handle-links';
import { handleHomeNavigationChange, type HomeActions } from '@/navigation/routes/home-page-codes';
import { useAppNavigation } from '@/navigation/routes/use-app-navigation';
import { theme } from '@/theme/theme';
import { typography } from '@/theme/typography';

/** The door to the side drawer, until the dashboard stands here. */
export function HomeScreen() {
  const { top } = useSafeAreaInsets();
  const { navigate } = useAppNavigation();
  const dispatch = useAppDispatch();
  const cars = useAppSelector(({ Car }) => Car.items);
  const carId = useAppSelector(({ App }) => App.carId);

  // the side drawer's rows follow what the programme says of the car
  useEffect(() => {
    if (carId) dispatch(programDetailsActions.fetchIfNeeded(carId)).catch(() => {});
  }, [carId, dispatch]);

  const feedBackNavigator = ({ touchPoint, bookingId = '', param2 = '' }: Feedback) =>
    navigate(touchPoint === 'nps_survey' ? 'NpsFeedback' : 'Feedback', {
      touchPoint,
      bookingId,
      param2,
    });
  const actions: HomeActions = {
    navigate,
    handleFabActionNew: () => navigate('DateTimeSelectionScreen', { btnAction: 'create_listing' }),
    feedBackNavigator,
  };
  return (
    <View style={[styles.page, { paddingTop: top }]}>
      <Notification
        handleNotificationNavigationChange={(data) => handleHomeNavigationChange(data, actions)}
        handleNotificationSelectedCar={(carId) => {
          if (cars.some(({ id }) => sameId(id, carId))) dispatch(appActions.selectCar(carId));
        }}
        handleLinks={(path, params) => handleLinks(path, params, navigate, feedBackNavigator)}
      />
      <View style={styles.header}>
        <MenuButton testID="header-home-menu" color={theme['color-background-titlebar']} />
        <Text role="heading" style={typography.subheadDefault}>
          {tenantSettings.PRODUCT_NAME}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: theme['color-background-white'] },
  header: { flexDirection: 'row', alignItems: 'center', minHeight: 56 },
});
