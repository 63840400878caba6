/*
 * Shows the slider for the sharing days and, in a box below it, the range of monthly earnings. The
 * slider hands a new number to days.set of the calculator from the parent, and the new range comes
 * back through the same object. Only the question whether a finger is sliding is kept here. Until
 * a currency is known, a wheel stands in place of the amounts; later, a stale range stays readable
 * but faded.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { buttonStyles } from '@/components/base/button-styles';
import { Wheel } from '@/components/base/wheel';
import { Slider } from '@/components/slider/slider';
import { amountText } from '@/core/calculator/earnings';
import { theme as colours } from '@/theme/theme';
import { translate } from '@/translations/translate';

import type { CalculatorTheme } from './calculator-theme';
import type { useEarningsCalculator } from './use-earnings-calculator';

interface Props {
  theme: CalculatorTheme;
  /**
   * In points. The slider takes 120 less than this: a width of 350 leaves it 230.
   */
  width: number;
  calculator: ReturnType<typeof useEarningsCalculator>;
}

/** How much a car earns in a month, by its days of sharing. */
export function BasicView({ theme, width, calculator }: Props) {
  // An empty currency means that there is no range to show yet, while isStale with a currency
  // means that the shown range is about to be replaced. The first case gives the wheel, the second
  // the lower opacity.
  const { days, currency, range, isStale, earnings } = calculator;
  // Set by the slider's onSlide. It shows the bubble above the marker, which repeats the days
  // while the finger covers them.
  const [sliding, setSliding] = useState(false);
  // One text for the bubble, the marker and the slider's spoken value, so these can't differ. The
  // plural starts above 1: 1 takes the word for 'day', 27 the one for 'days'.
  const daysText = `${days.value} ${translate('calculator', days.value > 1 ? 'days' : 'day')}`;
  return (
    <>
      <Text style={[theme.bodyStyle, styles.label]}>{translate('calculator', 'sharing-days')}</Text>
      <View style={styles.slider}>
        <Slider
          label={translate('calculator', 'sharing-days')}
          valueText={daysText}
          value={days.value}
          min={days.min}
          max={days.max}
          length={width - 120}
          thumbWidth={buttonStyles.marker.width}
          onChange={days.set}
          onSlide={setSliding}
        >
          {sliding && (
            <View style={buttonStyles.helperContainer}>
              <Text style={[theme.bodyStyle, buttonStyles.helperContent]}>{daysText}</Text>
              <View style={buttonStyles.helperBottomTriangle} />
            </View>
          )}
          <View
            style={[
              buttonStyles.marker,
              {
                backgroundColor: theme.markerBackgroundColor,
                borderColor: theme.markerBackgroundColor,
              },
            ]}
          >
            <Text style={[theme.bodyStyle, styles.marker]} numberOfLines={1}>
              {daysText}
            </Text>
          </View>
        </Slider>
      </View>
      <View style={[styles.box, { backgroundColor: theme.sectionBackgroundColor }]}>
        <Text style={[theme.bodyStyle, styles.centred]}>
          {translate('calculator', 'monthly-earning')}
        </Text>
        {currency ? (
          <Text aria-live="polite" style={[theme.h3Style, styles.range, isStale && styles.stale]}>
            {`${amountText(currency, range.min)} - ${amountText(currency, range.max)}`}
          </Text>
        ) : (
          <Wheel
            style={styles.waiting}
            animating={isStale}
            color={colours['color-highlight-progressbar']}
          />
        )}
        <Text style={[theme.captionStyle, styles.centred]}>
          {translate('calculator', 'earnings-range-msg')}
        </Text>
        <Text style={[theme.buttonStyle, styles.centred]}>{earnings?.desc1}</Text>
        <Text style={[theme.captionTintedStyle, styles.centred]}>{earnings?.desc2}</Text>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  label: { marginTop: 24 },
  slider: { marginTop: 8, alignItems: 'center' },
  marker: { textAlign: 'center' },
  box: { gap: 8, marginTop: 16, padding: 16, borderRadius: 8, alignItems: 'center' },
  centred: { textAlign: 'center' },
  // figures of one width: the amount doesn't shake while the finger moves
  range: { fontSize: 24, lineHeight: 32, textAlign: 'center', fontVariant: ['tabular-nums'] },
  stale: { opacity: 0.4 },
  waiting: { height: 32 },
});
