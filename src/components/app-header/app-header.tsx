/*
 * Draws the top bar with the menu button, the selected car and a pill with this month's earnings.
 * The props only switch parts on or off; the car and its id come from the store, so selecting
 * another car updates the chip and makes `useMonthEarnings` ask again. Presses are reported to
 * analytics before they lead anywhere.
 */
import { StyleSheet, Text, View } from 'react-native';

import { Button } from '@/components/base/button';
import { MenuButton } from '@/components/header/menu-button';
import { useInsets } from '@/components/screen/use-insets';
import { track, trackCT } from '@/core/analytics/analytics';
import { useAppSelector } from '@/core/store/hooks';
import { formatNumber } from '@/core/utils/common-utils';
import { useAppNavigation } from '@/navigation/routes/use-app-navigation';
import { theme } from '@/theme/theme';
import { typography } from '@/theme/typography';
import { translate } from '@/translations/translate';

import { CarSelection } from './car-selection';
import { useMonthEarnings } from './use-month-earnings';

/**
 * Everything but `showNewScreen` is on by default, so a bare `AppHeader` shows all its parts.
 */
interface Props {
  /** Chooses between the newer earnings screens and the older ones. */
  showNewScreen?: boolean;
  showHamburger?: boolean;
  showEarnings?: boolean;
  /**
   * Handed on to `CarSelection`, which still leaves the rating out if the car has none.
   */
  showRating?: boolean;
}

const report = (category_id: string) =>
  trackCT('link_clicked', { 'Event Screen': 'AppHeader', category_id, activity: 'click' });

/** The bar over the screens that are about one car: the menu, the car, and what it earned. */
export function AppHeader({
  showNewScreen = false,
  showHamburger = true,
  showEarnings = true,
  showRating = true,
}: Props) {
  // The bar reaches up under the status bar, and its padding moves the content below it by the
  // inset plus 6.
  const { top } = useInsets();
  return (
    <View style={[styles.bar, { paddingTop: top + 6 }]}>
      {showHamburger && (
        <MenuButton
          testID="header-home-menu"
          size={26}
          color={theme['color-background-titlebar']}
          report={() => report('hamburger')}
        />
      )}
      <View style={styles.car}>
        <CarSelection showRating={showRating} />
      </View>
      {showEarnings && <EarningsPill showNewScreen={showNewScreen} />}
    </View>
  );
}

/**
 * A component of its own, so that with `showEarnings` off the hook doesn't run and no earnings are
 * requested.
 */
function EarningsPill({ showNewScreen }: { showNewScreen: boolean }) {
  const { navigate } = useAppNavigation();
  const carId = useAppSelector(({ App }) => App.carId);
  // Until the answer for this very car is there, the text and currency are blank and the amount is
  // 0, so figures of the previous car are not shown under the new one.
  const { text, currency, amount } = useMonthEarnings(carId);

  // One press sends two events, through `track` and through `trackCT`, and then navigates.
  const open = () => {
    track('link_clicked', { activity: 'invoice_tab_v2' });
    report('invoice_tab_v2');
    // Both screens lie in the same stack; the flag changes only which of them opens.
    navigate('InvoiceStack', { screen: showNewScreen ? 'NewInvoiceScreen' : 'InvoiceScreen' });
  };
  // 1500 becomes "1.5K". An amount of 0 is left out of both the spoken label and the pill, where
  // the text then stands alone in a stronger style. While the text is blank, the spoken label
  // falls back to the translated word for the invoice, so the button keeps a name.
  const shortAmount = formatNumber(amount, 2);
  return (
    <Button
      onPress={open}
      aria-label={[text || translate('app', 'invoice'), currency, amount && shortAmount]
        .filter(Boolean)
        .join(' ')}
      style={styles.pill}
    >
      <View style={styles.badge}>
        <Text style={[typography.overlineInverse, styles.currency]}>{currency}</Text>
      </View>
      <View style={styles.earnings}>
        <Text numberOfLines={2} style={[styles.label, !amount && styles.labelAlone]}>
          {text}
        </Text>
        {amount !== 0 && (
          <Text style={[typography.title2Default, styles.amount]}>{shortAmount}</Text>
        )}
      </View>
    </Button>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingBottom: 6,
    paddingHorizontal: 8,
    gap: 4,
    backgroundColor: theme['color-background-white'],
    borderBottomWidth: 1,
    borderBottomColor: theme['color-border'],
  },
  car: { flex: 1, alignItems: 'flex-start' },
  // as wide while the amount is on its way as with one
  pill: {
    minWidth: 104,
    maxWidth: 150,
    gap: 6,
    paddingStart: 6,
    paddingEnd: 10,
    borderRadius: 22,
    backgroundColor: theme['color-background-white'],
    boxShadow: '0px 1px 4px rgba(0, 0, 0, .2)',
  },
  badge: {
    width: 32,
    height: 32,
    borderRadius: 16,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme['color-background-primary'],
  },
  currency: { letterSpacing: 0 },
  earnings: { flexShrink: 1 },
  amount: { letterSpacing: 0.2 },
  label: { ...typography.captionSecondary, fontSize: 10, lineHeight: 12 },
  labelAlone: {
    ...typography.title2Default,
    fontSize: 10,
    letterSpacing: 0.2,
    textTransform: 'capitalize',
  },
});
