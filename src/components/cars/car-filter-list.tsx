/*
 * Shows the store's cars as checkboxes in a sheet and reports each change at once to whoever
 * opened it. The request handed to `handleShow` is the whole state: it carries the ticked ids and
 * the callback, and its presence makes the sheet visible. A tap on a row works out a new list of
 * ids, writes it back into the held request and passes the same list to the callback. There is no
 * confirming step, so closing merely drops the request and takes back nothing.
 */
import { useImperativeHandle, useState } from 'react';
import { FlatList, StyleSheet, Text, View } from 'react-native';

import { Button } from '@/components/base/button';
import { IconButton } from '@/components/base/icon-button';
import { Icon } from '@/components/icon/icon';
import type { CarFilterRequest, SheetRef } from '@/components/modals/modal-context';
import { Sheet } from '@/components/sheet/sheet';
import { track } from '@/core/analytics/analytics';
import type { Id } from '@/core/api/read';
import { useAppSelector } from '@/core/store/hooks';
import { fonts } from '@/theme/fonts';
import { theme } from '@/theme/theme';
import { translate } from '@/translations/translate';

import { CarItem } from './car-item';

/** The sheet in which the host ticks the cars whose data a screen shows; one stays ticked. */
export function CarFilterList({ ref, layer }: SheetRef<[CarFilterRequest]>) {
  // Undefined means closed. As the ids live in the request, a later `handleShow` starts from the
  // ids its caller passes, not from those ticked last time.
  const [request, setRequest] = useState<CarFilterRequest>();
  const cars = useAppSelector(({ Car }) => Car.items);

  const handleClose = () => setRequest(undefined);
  useImperativeHandle(ref, () => ({ handleShow: setRequest, handleClose }));

  const ticked = request?.earningCarIds ?? [];
  function toggle(id: Id) {
    void track('link_clicked', { activity: 'select_your_car' });
    // Refuses to untick the last car: with [7] ticked, a tap on 7 changes nothing, while with [7,
    // 9] it leaves [9]. Tracking comes before this check, so refused taps are tracked too.
    if (!request || (ticked.length === 1 && ticked[0] === id)) return;
    // Builds a new array and leaves the caller's own untouched. A newly ticked car goes to the
    // end: [7, 9] and a tap on 4 give [7, 9, 4], so the order is that of ticking, not that of the
    // rows.
    const earningCarIds = ticked.includes(id)
      ? ticked.filter((other) => other !== id)
      : [...ticked, id];
    // The copy keeps `handleChange` for the next tap and redraws the sheet with the new ticks.
    setRequest({ ...request, earningCarIds });
    request.handleChange(earningCarIds);
  }

  const title = translate('common', 'select-car');
  return (
    <Sheet
      visible={Boolean(request)}
      onDismiss={handleClose}
      height={360}
      scrolls={false}
      label={title}
      layer={layer}
      style={styles.sheet}
      header={
        <View style={styles.header}>
          <Text role="heading" style={styles.title}>
            {title}
          </Text>
          <IconButton icon="close" label={translate('common', 'close')} onPress={handleClose} />
        </View>
      }
    >
      <FlatList
        data={cars.filter((car) => car.id !== undefined)}
        extraData={ticked}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item: { id = 0 } }) => {
          // The icon and `aria-checked` both follow this flag, so the picture and the screen
          // reader agree. Cars with an undefined id are filtered out of `data`, so the default of
          // 0 isn't reached.
          const isTicked = ticked.includes(id);
          return (
            <Button
              left={
                <Icon
                  name={isTicked ? 'check-circle-outline' : 'checkbox-blank-circle-outline'}
                  color={theme[isTicked ? 'color-icon-primary' : 'color-icon-default']}
                />
              }
              onPress={() => toggle(id)}
              accessibilityRole="checkbox"
              aria-checked={isTicked}
              style={styles.row}
            >
              <CarItem id={id} />
            </Button>
          );
        }}
        ItemSeparatorComponent={() => <View style={styles.line} />}
      />
    </Sheet>
  );
}

const styles = StyleSheet.create({
  sheet: { borderTopStartRadius: 10, borderTopEndRadius: 10 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingStart: 16,
    paddingVertical: 4,
    backgroundColor: theme['color-background-section'],
    boxShadow: '0px 1px 4px rgba(0, 0, 0, 0.2)',
  },
  title: { ...fonts.semiBold, flex: 1, fontSize: 16, color: theme['color-text-secondary'] },
  row: { gap: 16, paddingHorizontal: 16 },
  line: { height: StyleSheet.hairlineWidth, backgroundColor: 'rgba(0, 0, 0, .2)' },
});
