/*
 * Lays out the earnings calculator: the place or city it counts for, the pickers for brand and
 * model, and either the basic or the advanced view. All figures and choices come from one hook,
 * and its result is passed whole to the view that is shown. This component itself keeps only which
 * selection sheet is open. A choice in a sheet goes to the hook and closes the sheet; a place
 * picked on the map reaches the hook through a callback handed to the map screen. When there is
 * nothing to count, a message replaces both views.
 */
import { useRef, useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { ActionModal } from '@/components/action-modal/action-modal';
import { Button } from '@/components/base/button';
import { buttonStyles } from '@/components/base/button-styles';
import { Icon } from '@/components/icon/icon';
import { TenantAssets } from '@/components/pictures/tenant-assets';
import { handOver } from '@/navigation/routes/hand-over';
import type { useAppNavigation } from '@/navigation/routes/use-app-navigation';
import { theme as colours } from '@/theme/theme';
import { typography } from '@/theme/typography';
import { translate } from '@/translations/translate';

import { AdvancedView } from './advanced-view';
import { BasicView } from './basic-view';
import type { CalculatorField } from './calculator-events';
import type { CalculatorTheme } from './calculator-theme';
import { ItemSelection } from './item-selection';
import { PickerField } from './picker-field';
import { type CalculatorOptions, useEarningsCalculator } from './use-earnings-calculator';

/**
 * The fields of CalculatorOptions aren't named in the component: they are gathered by the rest
 * parameter and go to the hook as they are.
 */
interface Props extends CalculatorOptions {
  theme: CalculatorTheme;
  /** What the page leaves for it, in points. */
  width: number;
  /** Lets the host pick another place on the map. */
  navigation?: Pick<ReturnType<typeof useAppNavigation>, 'navigate'>;
  /** Hides the notes about the place. */
  onboardingCalculator?: boolean;
}

/**
 * Translation keys, used both for the picker's title and for the sheet that it opens.
 */
const titles = { brand: 'car-make', model: 'car-model', city: 'city' } as const;

/** What a car could earn its host. It stands inside a page that scrolls. */
export function EarningsCalculator({
  theme,
  width,
  navigation,
  onboardingCalculator = false,
  ...options
}: Props) {
  const calculator = useEarningsCalculator(options);
  const { chosen, country, place, isAdvanced, earnings } = calculator;
  // The field whose sheet is open, or undefined for none. One value for all three sheets means
  // that two can't be open together.
  const [open, setOpen] = useState<CalculatorField>();
  // Stands around both views, so it stays the same element when they are exchanged and can be
  // scrolled to afterwards.
  const view = useRef<View>(null);

  function switchView() {
    calculator.handleCalcSwitch();
    // a browser keeps the pressed button in its place, and with it the new view out of sight
    const element = view.current as Partial<HTMLElement> | null;
    // The wait for the next frame lets the new view take its place before the scroll is measured.
    // On a phone the native view has no scrollIntoView, and the optional call does nothing.
    requestAnimationFrame(() => element?.scrollIntoView?.({ behavior: 'smooth' }));
  }

  // The function goes through handOver because it travels as a route parameter; the map screen's
  // side gets it back with takeOver. Without navigation this does nothing, and the field that
  // calls it isn't shown either.
  const pickPlace = () =>
    navigation?.navigate('EditLocation', {
      city: chosen.city,
      location: place,
      setLocation: handOver(calculator.choosePlace),
      from: 'onboarding_earning_calculator',
    });

  // Fills half of the row. A picker without options can't be pressed, so it never opens an empty
  // sheet.
  const picker = (field: 'brand' | 'model') => (
    <View style={styles.half}>
      <PickerField
        theme={theme}
        title={translate('calculator', titles[field])}
        value={chosen[field]}
        icon={<Icon name="chevron-down" />}
        disabled={!calculator.options[field].length}
        onPress={() => setOpen(field)}
      />
    </View>
  );

  // The city button appears when no place is known, or when the hook asks for a city in spite of
  // one. The key of the advanced view joins city, brand and model, as in 'Jaipur Aster Pico':
  // changing one of them mounts the form anew and drops the typed loan, which would otherwise be
  // kept for a different car. If the request failed and a city is needed too, the message offers
  // the retry.
  return (
    <View>
      <Text style={theme.bodyStyle}>{translate('calculator', 'title')}</Text>
      {place && !onboardingCalculator && <Notes theme={theme} notes={earnings?.messages} />}
      {(!place || calculator.needsCity) && (
        <View style={styles.city}>
          <Text style={theme.bodyStyle}>{translate('calculator', 'calculation-for')}</Text>
          <Pressable role="button" onPress={() => setOpen('city')} style={styles.cityButton}>
            <Text style={theme.buttonStyle}>
              {country ? `${chosen.city}, ${country}` : chosen.city}
            </Text>
            <Icon name="chevron-down" />
          </Pressable>
        </View>
      )}
      <View style={styles.pickers}>
        {picker('brand')}
        {picker('model')}
      </View>
      {place && navigation && (
        <View style={styles.place}>
          <PickerField
            theme={theme}
            title={translate('calculator', 'sharing-location')}
            value={place.address}
            icon={<Icon name="map-marker-outline" color={colours['color-icon-primary']} />}
            onPress={pickPlace}
          />
        </View>
      )}
      {calculator.failed || calculator.needsCity ? (
        <Nothing theme={theme} onRetry={calculator.failed ? calculator.retry : undefined} />
      ) : (
        <View ref={view}>
          {isAdvanced ? (
            <AdvancedView
              key={`${chosen.city} ${chosen.brand} ${chosen.model}`}
              theme={theme}
              calculator={calculator}
            />
          ) : (
            <BasicView theme={theme} width={width} calculator={calculator} />
          )}
          <Button
            title={translate(
              'calculator',
              isAdvanced ? 'switch-to-basic-calc' : 'switch-to-adv-calc',
            )}
            onPress={switchView}
            right={<TenantAssets.ArrowRightGreen width={20} height={20} />}
            style={[buttonStyles.elevation, styles.switch]}
            textStyle={typography.button2Default}
          />
        </View>
      )}

      {(['brand', 'model', 'city'] as const).map((field) => (
        <ActionModal
          key={field}
          isModalVisible={open === field}
          closeModal={() => setOpen(undefined)}
          popup_height={500}
          modalStyle={styles.sheet}
          label={translate('calculator', titles[field])}
          scrolls={false}
        >
          <ItemSelection
            inputTitle={translate('calculator', titles[field])}
            data={calculator.options[field]}
            placeholder={chosen[field]}
            handleSelection={(option) => {
              // Gets the full option, not just its value, along with the field it belongs to.
              calculator.handleDropdownChange(field, option);
              setOpen(undefined);
            }}
          />
        </ActionModal>
      ))}
    </View>
  );
}

/**
 * Missing notes count as none, and then nothing is drawn, not even the margin. The text of a note
 * is its key, so two equal notes in one answer would clash.
 */
const Notes = ({ theme, notes = [] }: { theme: CalculatorTheme; notes?: string[] }) =>
  notes.length > 0 && (
    <View style={styles.notes}>
      {notes.map((note) => (
        <View key={note} style={styles.note}>
          <Text style={[theme.captionStyle, styles.bullet]}>⬤</Text>
          <Text style={[theme.captionStyle, styles.noteText]}>{note}</Text>
        </View>
      ))}
    </View>
  );

/** Why there are no earnings, and the way on: another try, else the city above. */
const Nothing = ({ theme, onRetry }: { theme: CalculatorTheme; onRetry?: () => void }) => (
  <View style={styles.nothing} role="alert">
    <Text style={[theme.bodyStyle, styles.noteText]}>
      {onRetry ? translate('common', 'something-went-wrong') : translate('own', 'choose-city')}
    </Text>
    {onRetry && (
      <Button
        title={translate('common', 'retry')}
        onPress={onRetry}
        style={styles.retry}
        textStyle={typography.button1Tinted}
      />
    )}
  </View>
);

/**
 * The sheet's border is the only style here that goes to the modal; the notes and the error
 * message share noteText, which lets long text wrap beside the bullet or the button.
 */
const styles = StyleSheet.create({
  city: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8 },
  cityButton: { flexDirection: 'row', alignItems: 'center', minHeight: 44 },
  pickers: { flexDirection: 'row', justifyContent: 'space-between', marginTop: 20 },
  half: { width: '48%' },
  place: { marginTop: 20 },
  notes: { gap: 4, marginTop: 12 },
  note: { flexDirection: 'row', gap: 8 },
  bullet: { fontSize: 6 },
  noteText: { flex: 1 },
  nothing: { flexDirection: 'row', alignItems: 'center', minHeight: 44, marginVertical: 16 },
  retry: { paddingHorizontal: 12 },
  switch: {
    alignSelf: 'center',
    gap: 8,
    marginVertical: 24,
    paddingHorizontal: 20,
    borderRadius: 22,
    backgroundColor: colours['color-background-white'],
  },
  sheet: { borderTopWidth: 4, borderTopColor: colours['color-text-primary'] },
});
