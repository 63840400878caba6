/*
 * Shows one car of a given list as a card, and opens a modal in which another can be picked. The
 * choice belongs to the caller: the card looks up `selectedCarId` in `carList`, and a pick is only
 * reported through `onCarChange`, so the card changes once the caller passes the new id back.
 * Whether the modal is open is the sole state kept here. A row of the modal can be pressed on its
 * picture and text or on its radio button, and both end in the same callback.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { ActionModal } from '@/components/action-modal/action-modal';
import { TenantAssets } from '@/components/pictures/tenant-assets';
import { RadioButton } from '@/components/selection/radio-button';
import { track } from '@/core/analytics/analytics';
import { type Id, sameId } from '@/core/api/read';
import type { HostCar } from '@/core/cars/types';
import { theme } from '@/theme/theme';
import { typography } from '@/theme/typography';
import { translate } from '@/translations/translate';

import { CarPicture } from './car-picture';

interface Props {
  carList?: HostCar[];
  selectedCarId?: Id;
  /**
   * Also called when the host picks the car that is already selected, so it must cope with an
   * unchanged id.
   */
  onCarChange?: (carId: Id) => void;
  /** Drawn flush, for a header that stays on top. */
  isSticky?: boolean;
  /** Lets the card open the list of cars. */
  enableDropdown?: boolean;
}

/** The card of the car that a screen is about, with a list to choose another. */
export function CarFilter({
  carList = [],
  selectedCarId = '',
  onCarChange,
  isSticky = false,
  enableDropdown = true,
}: Props) {
  const [open, setOpen] = useState(false);
  // Undefined when no car in the list has the id, for example while the list is still empty. The
  // card then shows the default picture and no name, and can still open the modal if
  // `enableDropdown` allows it.
  const shown = carList.find(({ id }) => sameId(id, selectedCarId));
  // Closes the modal whether or not a callback was given; without one, a pick has no other effect.
  const pick = (carId: Id) => {
    setOpen(false);
    onCarChange?.(carId);
  };
  return (
    <>
      <Pressable
        role="button"
        aria-haspopup={enableDropdown ? 'dialog' : undefined}
        disabled={!enableDropdown}
        onPress={() => setOpen(true)}
        style={[styles.card, isSticky ? styles.sticky : styles.free]}
      >
        <CarPicture address={shown?.image_url} style={styles.picture} resizeMode="contain" />
        <View style={styles.texts}>
          <Text style={typography.title1Default}>{shown?.name}</Text>
          <Text style={typography.body2Default}>
            {translate('analytics-dashboard', 'more-car-info')}
          </Text>
        </View>
        {enableDropdown && (
          <TenantAssets.ChevronDownPrimary width={30} height={30} resizeMode="contain" />
        )}
      </Pressable>
      <ActionModal
        isModalVisible={open}
        closeModal={() => setOpen(false)}
        popup_height={320}
        title={translate('car-selection', 'your-cars')}
      >
        <View role="radiogroup">
          {carList
            .filter(({ id }) => id)
            .map((car, index) => (
              <CarChoice
                key={car.id}
                car={car}
                isFirst={index === 0}
                isChosen={sameId(car.id, selectedCarId)}
                onPick={pick}
              />
            ))}
        </View>
      </ActionModal>
    </>
  );
}

interface ChoiceProps {
  car: HostCar;
  /**
   * Counted after cars without an id are filtered out, so the topmost visible row goes without a
   * dividing line even when such a car stands before it in `carList`.
   */
  isFirst: boolean;
  /**
   * Follows the caller's `selectedCarId`, not the last press, so the mark moves only when the
   * caller accepts the pick.
   */
  isChosen: boolean;
  onPick: (carId: Id) => void;
}

function CarChoice({ car, isFirst, isChosen, onPick }: ChoiceProps) {
  // The list passes on only cars with a truthy id, so the default of 0 just satisfies the type of
  // `onPick`.
  const { id = 0, name = '', license, ratings, image_url } = car;
  // Stays undefined or 0 when there is no rating; the line under the name is then left out and the
  // radio button's label is the name alone. The later `Boolean(rating)` matters for 0, which would
  // otherwise be drawn as bare text outside a `Text`, and React Native doesn't allow that.
  const rating = ratings && `${translate('pricing-control', 'rating')}: ${ratings} \u2b50\ufe0f`;
  return (
    <View style={[styles.choice, !isFirst && styles.line]}>
      {/* the circle does the same for keys and screen readers */}
      <Pressable
        onPress={() => onPick(id)}
        accessible={false}
        tabIndex={-1}
        aria-hidden
        style={styles.choicePress}
      >
        <CarPicture address={image_url} style={styles.picture} resizeMode="contain" />
        <View style={styles.texts}>
          <Text style={typography.title1Default}>{name}</Text>
          {Boolean(rating) && <Text style={typography.body2Default}>{rating}</Text>}
        </View>
      </Pressable>
      <RadioButton
        label={[name, rating].filter(Boolean).join(', ')}
        status={isChosen}
        color="#10a310"
        onPress={() => {
          // `void` marks the promise as deliberately not awaited, so the pick below doesn't wait
          // for tracking.
          void track('link_clicked', {
            activity: `car_selected_${license}`,
            screenName: 'HostPricingControl',
          });
          onPick(id);
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 10,
    borderRadius: 10,
    backgroundColor: theme['color-background-white'],
  },
  free: {
    marginVertical: 20,
    marginHorizontal: 16,
    paddingHorizontal: 10,
    boxShadow: '0px 2px 8px rgba(0, 0, 0, 0.15)',
  },
  sticky: { paddingHorizontal: 30 },
  picture: { width: 60, height: 60, borderRadius: 8 },
  texts: { flex: 1 },
  choice: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingEnd: 8 },
  line: { borderTopWidth: 1, borderColor: theme['color-border'] },
  choicePress: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 12,
  },
});
