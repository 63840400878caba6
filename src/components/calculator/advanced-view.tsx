/*
 * Shows the loan form of the calculator: the car's price, three number fields, a submit button,
 * and the results once they are worked out. The car, currency, days and earnings come from the
 * calculator that the parent passes in; the typed texts and the result live here. Typing changes
 * the input and drops the result, and submitting checks the input against its limits and sets the
 * result again. Below the form stand the top earners, whenever the earnings bring a table.
 */
import { useState } from 'react';
import { Keyboard, StyleSheet, Text, View } from 'react-native';

import { Button } from '@/components/base/button';
import { picture } from '@/components/pictures/picture';
import { amountText } from '@/core/calculator/earnings';
import {
  calculateLoan,
  isNumberWithin,
  type LoanCalculatorInput,
  type LoanCalculatorResult,
  loanLimits,
} from '@/core/calculator/loan';
import { theme } from '@/theme/theme';
import { typography } from '@/theme/typography';
import { translate } from '@/translations/translate';

import type { CalculatorTheme } from './calculator-theme';
import { LoanResults } from './loan-results';
import { NumberInputWithSubtext } from './number-input-with-subtext';
import type { useEarningsCalculator } from './use-earnings-calculator';

const LogoCoins = picture('coinsStack', 32);

/**
 * Safe to share between mounts as long as nobody writes into it: each change makes a new object by
 * spreading.
 */
const empty: LoanCalculatorInput = { downPayment: '', interest: '', tenure: '' };
/**
 * The order of the fields on the screen. The check before submitting runs over the same list, so a
 * name that is added here needs its entry in fields and limits as well.
 */
const names = ['downPayment', 'interest', 'tenure'] as const;

interface Props {
  theme: CalculatorTheme;
  calculator: ReturnType<typeof useEarningsCalculator>;
}

/** What a car brings in that is bought on a loan. Another car begins it anew. */
export function AdvancedView({ theme: look, calculator }: Props) {
  const { car, currency, days, earnings } = calculator;
  const [input, setInput] = useState(empty);
  const [result, setResult] = useState<LoanCalculatorResult>();
  // Worked out on each render from the current texts and the car's price, so the limits follow
  // both without any state of their own.
  const limits = loanLimits(input, car?.onRoadPrice);
  // One field that is empty or out of its range is enough to block the form: a tenure of 0 does so
  // even when the other two are right.
  const isFilled = names.every((name) =>
    isNumberWithin(input[name], limits[name].min, limits[name].max),
  );
  // Built inside the component because the down payment shows the currency of the current
  // calculator. The entries are spread into the inputs together with the limits of the same name.
  const fields = {
    downPayment: {
      label: translate('calculator', 'downpayment-amount'),
      placeholder: translate('calculator', 'enter-downpayment-amount'),
      subText: translate('calculator', 'initial-upfront-payment'),
      left: currency,
    },
    interest: {
      label: translate('calculator', 'roi'),
      placeholder: translate('calculator', 'enter-roi'),
      subText: translate('calculator', 'annual-roi'),
      right: '%',
    },
    tenure: {
      label: translate('calculator', 'loan-tenure'),
      placeholder: translate('calculator', 'enter-loan-amount'),
      subText: translate('calculator', 'loan-period'),
      right: translate('calculator', 'months'),
    },
  };

  // Takes the field's name first and returns the handler for its text. Dropping the result keeps
  // old figures from standing beside new input, and it also makes the submit button available
  // again.
  const change = (name: keyof LoanCalculatorInput) => (text: string) => {
    setInput({ ...input, [name]: text });
    setResult(undefined);
  };
  function handleSubmit() {
    // The keyboard's submit key calls this too and knows nothing of the disabled button, so the
    // check has to be here as well. A missing price and a price of 0 both stop it.
    if (!isFilled || !car?.onRoadPrice) return;
    Keyboard.dismiss();
    const { onRoadPrice, pricePerDay } = car;
    // The loan is reckoned with the highest number of sharing days, not with the number that the
    // slider of the basic view has.
    setResult(calculateLoan(input, { onRoadPrice, pricePerDay, days: days.max }));
  }

  // Once there is a result the button stays off until a field changes, since the same input would
  // only give the same figures.
  const disabled = !isFilled || Boolean(result);
  return (
    <View style={styles.view}>
      <View style={styles.price}>
        <View style={styles.priceLabel}>
          <Text style={look.bodyStyle}>{translate('calculator', 'on-road-price')}</Text>
          <Text style={look.captionStyle}>{translate('calculator', 'approx-price')}</Text>
        </View>
        <Text style={[look.bodyStyle, styles.bold]}>
          {car?.onRoadPrice !== undefined && amountText(currency, car.onRoadPrice)}
        </Text>
      </View>
      {names.map((name) => (
        <NumberInputWithSubtext
          key={name}
          {...fields[name]}
          {...limits[name]}
          text={input[name]}
          handleTextChange={change(name)}
          errorMsg={translate('calculator', 'error-msg')}
          onSubmitEditing={handleSubmit}
        />
      ))}
      <Button
        title={translate('calculator', 'submit')}
        disabled={disabled}
        onPress={handleSubmit}
        style={[styles.submit, disabled && styles.disabled]}
        textStyle={[typography.button1Inverse, disabled && styles.disabledText]}
      />
      {result && <LoanResults look={look} currency={currency} input={input} result={result} />}
      {earnings?.table && (
        <View style={styles.topEarners}>
          <LogoCoins />
          <Text style={[look.bodyStyle, styles.bold]}>
            {`${translate('calculator', 'top')} ${earnings.top_earner_display_count ?? 0} ${translate('calculator', 'high-earner-cars')}`}
          </Text>
          <View style={styles.cars}>
            {earnings.table.topEarners.map(({ id, title }, index) => (
              <Text key={id ?? index} style={[look.captionStyle, styles.car]}>
                • {title}
              </Text>
            ))}
          </View>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  view: { gap: 12, marginTop: 24 },
  price: { flexDirection: 'row', alignItems: 'center', gap: 16, marginBottom: 4 },
  priceLabel: { flex: 1 },
  bold: { fontWeight: 'bold' },
  submit: {
    width: '50%',
    alignSelf: 'center',
    justifyContent: 'center',
    borderRadius: 4,
    backgroundColor: theme['color-background-primary'],
  },
  disabled: { backgroundColor: theme['color-background-inactive'] },
  disabledText: { color: theme['color-text-placeholder'] },
  topEarners: {
    alignItems: 'center',
    gap: 8,
    padding: 16,
    borderRadius: 8,
    backgroundColor: theme['color-background-section-primary'],
  },
  cars: { flexDirection: 'row', flexWrap: 'wrap', width: '100%' },
  car: { width: '50%', paddingVertical: 4 },
});
