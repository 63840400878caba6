/*
 * Draws the outcome of a loan calculation as four rows: potential earning, monthly cost, net
 * income and return on investment. The figures arrive ready in `result`; here they get a currency,
 * a translated label and a caption that repeats the interest, tenure or down payment from `input`.
 * One list of row data feeds one piece of markup, so a further row needs only another entry.
 */
import { StyleSheet, Text, View } from 'react-native';

import { amountText } from '@/core/calculator/earnings';
import type { LoanCalculatorInput, LoanCalculatorResult } from '@/core/calculator/loan';
import { theme } from '@/theme/theme';
import { translate } from '@/translations/translate';

import type { CalculatorTheme } from './calculator-theme';

interface Props {
  look: CalculatorTheme;
  currency: string;
  input: LoanCalculatorInput;
  result: LoanCalculatorResult;
}

export function LoanResults({ look, currency, input, result }: Props) {
  const text = (key: Parameters<typeof translate<'calculator'>>[1]) => translate('calculator', key);
  // The first three rows spell out a sum, A, B and A-B. The last one takes no part in it and has
  // no letter, so its label stands alone. Labels serve as React keys too, so no two rows may have
  // the same one.
  const rows = [
    {
      letter: text('(A)'),
      label: text('monthly-potential-earning'),
      caption: text('potential-earning-subtext'),
      value: amountText(currency, result.potentialEarning),
    },
    {
      letter: text('(B)'),
      label: text('emi-cost'),
      caption: `${text('emi-subtext1')} ${input.interest}% ${text('emi-subtext2')} ${input.tenure} ${text('emi-subtext3')}`,
      value: amountText(currency, result.monthlyCost),
    },
    {
      letter: text('(A-B)'),
      label: text('net-income'),
      caption: text('income-subtext'),
      value: amountText(currency, result.netIncome),
    },
    {
      label: text('return-on-inv'),
      caption: `${text('return-subtext')} ${currency}${input.downPayment}`,
      value: result.returnText,
    },
  ];
  return (
    <View role="status">
      {rows.map(({ letter, label, caption, value }) => (
        <View key={label} style={styles.row}>
          <View style={styles.texts}>
            <Text style={look.bodyStyle}>{letter ? `${letter} ${label}` : label}</Text>
            <Text style={look.captionStyle}>{caption}</Text>
          </View>
          <Text style={[look.bodyStyle, styles.value]}>{value}</Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    paddingVertical: 12,
    borderBottomWidth: 1,
    borderColor: theme['color-background-inactive'],
  },
  texts: { flex: 1, gap: 2 },
  value: { fontWeight: 'bold' },
});
