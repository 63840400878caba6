/*
 * Draws a map under a fixed pin, with the address of the place, a search sheet and a confirm
 * button. The state of the place lives in useEditLocation: a settled map goes in through settle, a
 * search result through pick, and region and address come back to be drawn. The screen itself
 * keeps just whether the sheet is open.
 */
import { useState } from 'react';
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';

import { Button } from '@/components/base/button';
import { picture } from '@/components/pictures/picture';
import { Banner } from '@/components/places/banner';
import { PlacesSheet } from '@/components/places/places-sheet';
import { ScreenWrapper } from '@/components/screen/screen-wrapper';
import { placeName } from '@/core/geo/addresses';
import { device } from '@/platform/device';
import { Map } from '@/platform/map';
import { theme } from '@/theme/theme';
import { typography } from '@/theme/typography';
import { translate } from '@/translations/translate';

import { useEditLocation } from './use-edit-location';

const Edit = picture('edit', 28);
const Pin = picture('mapPin');

/** Where a car would be shared, for the calculator: the map moves below a pin. */
export function EditLocationScreen() {
  const { city, from, region, address, isConfirming, edit, settle, pick, confirm } =
    useEditLocation();
  // The sheet is 140 shorter than the window: 660 in a window of 800.
  const { height } = useWindowDimensions();
  const [isSearching, setIsSearching] = useState(false);

  const addressBox = (
    <Button
      onPress={() => {
        // This call only reports the press; the state set after it is what opens the sheet.
        edit();
        setIsSearching(true);
      }}
      style={styles.address}
    >
      <Text style={[typography.body2Default, styles.name]}>
        {(address && placeName(address)) ?? 'Search Address'}
      </Text>
      <Edit />
    </Button>
  );
  // The address box is one element with two possible places: on iOS it floats over the top of the
  // map, elsewhere it is the first thing in the foot.
  const overMap = device.platform === 'ios';
  return (
    <ScreenWrapper loading={isConfirming} hasOwnWheel>
      <View style={styles.map}>
        <Map
          label={translate('calculator', 'sharing-location')}
          region={region}
          position="with-button"
          maxZoom={19}
          onSettled={settle}
          style={styles.map}
        />
        <View style={styles.pinPlace}>
          <Pin width={80} height={75} resizeMode="contain" style={styles.pin} />
        </View>
        {overMap && <View style={styles.top}>{addressBox}</View>}
      </View>
      <View style={styles.foot}>
        {!overMap && addressBox}
        <Banner title="Drop the pin at any location📍" textAlign="center" />
        <Button
          title="confirm and proceed"
          onPress={confirm}
          loading={isConfirming}
          look="primary"
        />
      </View>

      <PlacesSheet
        isOpen={isSearching}
        close={() => setIsSearching(false)}
        height={height - 140}
        label="Search for any location"
        city={city}
        fromScreen={from}
        setAddress={pick}
      />
    </ScreenWrapper>
  );
}

/**
 * The pin is 75 high and has a margin of 75 below it. Centred, that makes a box of 150 whose
 * middle is the pin's lower edge, so height and margin have to change together.
 */
const styles = StyleSheet.create({
  map: { flex: 1 },
  /** The pin's point, not its middle, marks the place. */
  pinPlace: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  pin: { marginBottom: 75 },
  top: { position: 'absolute', top: 16, start: 16, end: 16 },
  foot: { paddingHorizontal: 16, paddingVertical: 12 },
  address: {
    columnGap: 12,
    minHeight: 52,
    paddingHorizontal: 16,
    paddingVertical: 8,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: theme['color-icon-inactive'],
    backgroundColor: theme['color-background-white'],
  },
  name: { flex: 1 },
});
