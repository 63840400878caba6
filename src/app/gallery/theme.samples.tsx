/*
 * Builds gallery samples straight from the theme, the palette and the typography, so a colour or
 * text style added there appears without a change here. Each colour set becomes one sample with
 * all its swatches; each text style becomes a sample of its own.
 */
import { Text, View } from 'react-native';

import type { Samples } from '@/components/samples';
import { palette } from '@/theme/palettes';
import { theme } from '@/theme/theme';
import { typography } from '@/theme/typography';
import { translate } from '@/translations/translate';

/**
 * Returns a component, not an element, since a sample is rendered as a component by the gallery.
 */
const swatches = (colours: object) =>
  function Swatches() {
    return (
      <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 8 }}>
        {Object.entries(colours).map(([name, colour]) => (
          <View key={name} style={{ width: 104, gap: 4 }}>
            <View
              style={{
                height: 40,
                borderRadius: 4,
                borderWidth: 1,
                borderColor: palette.base02,
                backgroundColor: colour,
              }}
            />
            <Text style={typography.captionSecondary}>{name}</Text>
          </View>
        ))}
      </View>
    );
  };

export const colourSamples: Samples = {
  theme: swatches(theme),
  palette: swatches(palette),
};

/**
 * Text styles in this colour get a palette.base10 background below, as they would vanish on a
 * white page.
 */
const light = palette.white;

export const typographySamples: Samples = Object.fromEntries(
  Object.entries(typography).map(([name, style]) => [
    name,
    () => (
      <Text style={[style, style.color === light && { backgroundColor: palette.base10 }]}>
        {translate('init', 'loading-car-data')} 1,234 ₹
      </Text>
    ),
  ]),
);
