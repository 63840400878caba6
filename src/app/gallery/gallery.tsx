/*
 * Draws a browsable page of widget samples, with choices for the widget, the width, the language
 * and the layout direction. The widget's name comes from the address at the start and is written
 * back on each choice. Language goes through the app's own store, which the samples read through
 * the Provider, while the width only limits the column that holds them. Turning the direction
 * restarts the app, after which the module's first lines pick the language anew.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { Provider } from 'react-redux';

import { Button } from '@/components/base/button';
import { ToastComponent } from '@/components/toast/toast-component';
import { setLocale } from '@/core/locale/locale-actions';
import { store } from '@/core/store/store';
import { app } from '@/platform/app';
import { layoutDirection } from '@/platform/layout-direction';
import { theme } from '@/theme/theme';
import { typography } from '@/theme/typography';

import { widgets } from './widgets';

const locales = ['en_IN', 'ar_EG', 'vi_VN', 'id_ID', 'fil_PH', 'hi_IN'];
/**
 * Number-like keys are listed first and in ascending order by Object.keys, so the bar shows 320,
 * 390 and then Full width. The undefined width falls back to 100% where the samples are laid out.
 */
const widths = { 'Full width': undefined, '390': 390, '320': 320 };
/**
 * "/gallery/Button" splits into an empty string, "gallery" and "Button", so the third part is the
 * widget. At "/gallery" it is undefined.
 */
const [, , asked] = location.pathname.split('/');
/**
 * The language follows the direction: after a turn to the right-to-left layout the gallery starts
 * in ar_EG, whatever was chosen before the restart.
 */
const firstLocale = layoutDirection.isRightToLeft() ? 'ar_EG' : 'en_IN';
// Runs while the module loads, so the store has its language before the first sample is drawn.
store.dispatch(setLocale(firstLocale));

/** Every widget in every state, for those who build with them. /gallery/Button shows one alone. */
export function Gallery() {
  // An unknown or absent name isn't a key of widgets, so the first entry, AccordionItem, is shown.
  const [name, setName] = useState(asked in widgets ? asked : Object.keys(widgets)[0]);
  const [locale, setShownLocale] = useState(firstLocale);
  const [width, setWidth] = useState<keyof typeof widths>('Full width');
  const wide = useWindowDimensions().width > 800;

  function speak(language: string) {
    store.dispatch(setLocale(language));
    // This state marks the chosen button and is part of each sample's key, so a new language
    // mounts the samples afresh and their local state starts over.
    setShownLocale(language);
  }
  function open(widget: string) {
    setName(widget);
    // Replacing the entry keeps the address in step for a reload without adding a step to the
    // browser's history for each widget looked at.
    history.replaceState(null, '', `/gallery/${widget}`);
  }
  function turn() {
    layoutDirection.forceRightToLeft(!layoutDirection.isRightToLeft());
    void app.restart();
  }

  return (
    <layoutDirection.Root>
      <Provider store={store}>
        <View style={[styles.page, wide && styles.columns]}>
          <ScrollView
            horizontal={!wide}
            style={[styles.menu, wide && styles.column]}
            role="navigation"
          >
            {Object.keys(widgets).map((widget) => (
              <Choice key={widget} name={widget} chosen={widget === name} onChoose={open} />
            ))}
          </ScrollView>
          <View style={styles.stage}>
            <View style={styles.bar}>
              {(Object.keys(widths) as (keyof typeof widths)[]).map((each) => (
                <Choice key={each} name={each} chosen={each === width} onChoose={setWidth} />
              ))}
              {locales.map((each) => (
                <Choice key={each} name={each} chosen={each === locale} onChoose={speak} />
              ))}
              <Choice
                name="Right to left"
                chosen={layoutDirection.isRightToLeft()}
                onChoose={turn}
              />
            </View>
            <ScrollView
              contentContainerStyle={[styles.samples, { width: widths[width] ?? '100%' }]}
            >
              {Object.entries(widgets[name]).map(([state, Sample]) => (
                <View key={`${name} ${state} ${locale}`} style={styles.sample}>
                  <Text style={[typography.captionSecondary, styles.state]}>{state}</Text>
                  <Sample />
                </View>
              ))}
            </ScrollView>
          </View>
        </View>
        <ToastComponent />
      </Provider>
    </layoutDirection.Root>
  );
}

/**
 * Name ties the label to the callback, so the width choices can hand setWidth only keys of widths,
 * while widgets and languages pass plain strings.
 */
interface ChoiceProps<Name extends string> {
  name: Name;
  chosen: boolean;
  onChoose: (name: Name) => void;
}

const Choice = <Name extends string>({ name, chosen, onChoose }: ChoiceProps<Name>) => (
  <Button
    title={name}
    aria-pressed={chosen}
    onPress={() => onChoose(name)}
    style={styles.choice}
    textStyle={typography[chosen ? 'button2TintedPrimary' : 'button2Secondary']}
  />
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: theme['color-background-white'] },
  columns: { flexDirection: 'row' },
  menu: { flexGrow: 0, backgroundColor: theme['color-background-section'] },
  column: { width: 220 },
  stage: { flex: 1 },
  bar: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    borderBottomWidth: 1,
    borderColor: theme['color-border'],
  },
  choice: { paddingHorizontal: 12 },
  samples: { padding: 16, gap: 24, alignSelf: 'center' },
  sample: { gap: 8 },
  state: { marginBottom: 4 },
});
