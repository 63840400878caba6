/*
 * Builds the sheet from the store's cars and arranges it by how many there are: a sheet of fixed
 * height, a full screen with a title, or a full screen with a search field. Opening and closing
 * are driven from outside through the ref. The search text filters the cars here, before they
 * reach the rows. A picked row dispatches `pickCar`, which is given the close function and shuts
 * the sheet itself.
 */
import { useImperativeHandle, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { IconButton } from '@/components/base/icon-button';
import { Field } from '@/components/field/field';
import type { SheetRef } from '@/components/modals/modal-context';
import { useColumnMargin } from '@/components/screen/use-column-width';
import { useInsets } from '@/components/screen/use-insets';
import { Sheet } from '@/components/sheet/sheet';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { theme } from '@/theme/theme';
import { typography } from '@/theme/typography';
import { translate } from '@/translations/translate';

import { AddNewCarCTA } from './add-new-car-cta';
import { CarRows } from './car-rows';
import { pickCar } from './pick-car';

/** More cars than this fill the screen; from the second number on they can be searched. */
const FEW = 3;
/**
 * Three cars get the low sheet, four or five the full screen with a title, six the search field.
 * This number has to stay above `FEW`, because the field is drawn inside the header that only the
 * full screen has.
 */
const MANY = 6;

/** The sheet in which the host selects the car that the app is about. */
export function CarListNew({ ref, layer }: SheetRef) {
  const [open, setOpen] = useState(false);
  const [search, setSearch] = useState('');
  const { items, heading } = useAppSelector(({ Car }) => Car);
  const dispatch = useAppDispatch();
  const insets = useInsets();
  const side = useColumnMargin();

  const handleClose = () => setOpen(false);
  // The search is emptied on opening rather than on closing, so each showing starts with the full
  // list and the rows don't change as the sheet closes.
  useImperativeHandle(ref, () => ({
    handleShow() {
      setSearch('');
      setOpen(true);
    },
    handleClose,
  }));

  // Both flags count all cars, not those the search has found; otherwise typing could shrink the
  // list below the limit and take the field away mid-word.
  const isFullScreen = items.length > FEW;
  const withSearch = items.length >= MANY;
  // One element with two possible places: above `CarRows`, where it stays put while the rows
  // scroll, or as the list's header, where it scrolls along.
  const banner = (
    <AddNewCarCTA
      data={heading}
      handleClose={handleClose}
      isFullScreen={isFullScreen}
      withSearch={withSearch}
    />
  );
  // Counts only while the field is shown, so text typed earlier can't filter a list that has since
  // shrunk below six cars. Both sides are lower-cased: `COR` becomes `cor` and finds `Corvo Z`.
  const wanted = withSearch ? search.toLowerCase() : '';
  const title = translate('car-selection', 'your-cars');
  const hint = translate('car-selection', 'search-by-name-license');
  // On the full screen the insets are split: the top one pads the sheet, the bottom one becomes
  // the foot of the list, so rows can scroll through that strip. `pickCar` calls `handleClose`
  // before its request is answered, so the sheet doesn't wait for the network.
  return (
    <Sheet
      visible={open}
      onDismiss={handleClose}
      fullScreen={isFullScreen}
      height={500}
      scrolls={false}
      label={title}
      layer={layer}
      style={isFullScreen ? { paddingTop: insets.top, paddingHorizontal: side } : styles.rounded}
      header={
        isFullScreen && (
          <View style={styles.header}>
            <IconButton
              icon="arrow-left"
              label={translate('stacks', 'back')}
              onPress={handleClose}
            />
            {withSearch ? (
              <View style={styles.title}>
                <Field
                  bare
                  label={hint}
                  placeholder={hint}
                  value={search}
                  onChangeText={setSearch}
                  autoCorrect={false}
                  returnKeyType="search"
                />
              </View>
            ) : (
              <Text role="heading" style={[typography.h6Default, styles.title]}>
                {title}
              </Text>
            )}
          </View>
        )
      }
    >
      {withSearch && banner}
      <CarRows
        cars={items.filter(({ name }) => (name ?? '').toLowerCase().includes(wanted))}
        header={withSearch ? null : banner}
        foot={isFullScreen ? insets.bottom : 0}
        whenEmpty={wanted && translate('own', 'no-car-found')}
        onPick={(carId) => void dispatch(pickCar(carId, handleClose))}
      />
    </Sheet>
  );
}

const styles = StyleSheet.create({
  rounded: { borderTopStartRadius: 10, borderTopEndRadius: 10 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingVertical: 8,
    paddingHorizontal: 8,
    borderBottomWidth: 1,
    borderColor: theme['color-border'],
  },
  title: { flex: 1 },
});
