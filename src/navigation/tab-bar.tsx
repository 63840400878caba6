/*
 * Draws the bottom tab bar from the navigator's state, one button for each route, with label, icon
 * and test id taken from the `tabs` table. A press reports itself on both analytics channels and
 * then dispatches a navigation action to the navigator that owns the bar. The store supplies the
 * unread count for the badge and decides on which invoice screen a press lands. Nothing is drawn
 * while `showsTabBar` turns the open route down.
 */
import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { CommonActions } from '@react-navigation/native';
import { Image, StyleSheet, Text, View } from 'react-native';

import { pictures } from '@/assets/pictures';
import { Button } from '@/components/base/button';
import { track, trackCT } from '@/core/analytics/analytics';
import { showsNewScreen } from '@/core/home/selectors';
import { useAppSelector } from '@/core/store/hooks';
import { fonts } from '@/theme/fonts';
import { theme } from '@/theme/theme';
import { translate } from '@/translations/translate';

import type { RoutesOf } from './stack';
import { showsTabBar } from './tab-bar-visibility';
import { tabs } from './tabs';

type TabName = RoutesOf<'AppTabStack'>;

/** A press always lands on the tab's first screen, also when the tab is open. */
export function TabBar({ state, navigation, insets }: BottomTabBarProps) {
  const unread = useAppSelector(({ ProgramDetails }) => ProgramDetails.unreadCount ?? 0);
  const newScreens = useAppSelector(showsNewScreen);
  const open = state.routes[state.index];
  // This return stays below both selectors: hooks must run in the same order on each render,
  // whether the bar shows or not.
  if (!showsTabBar(open)) return null;

  const press = (name: TabName) => {
    // `category` falls back to `activity` where a tab sets none. InvoiceStack reports
    // 'invoice_tab' on the first channel and 'earnings_tab' on the second, HomeStack 'home_tab' on
    // both.
    const { activity, category = activity, opens } = tabs[name];
    track('link_clicked', { activity });
    trackCT('link_clicked', {
      'Event Screen': 'BottomTab',
      category_id: category,
      activity: 'click',
    });
    const screen = name === 'InvoiceStack' && newScreens ? 'NewInvoiceScreen' : opens;
    // `target` addresses the action to this tab navigator by its state key. `pop` travels beside
    // `screen` for the stack inside the tab, which then goes back to a screen it already holds
    // instead of pushing a second copy.
    navigation.dispatch({
      ...CommonActions.navigate(name, { screen, pop: true }),
      target: state.key,
    });
  };

  return (
    <View role="tablist" style={[styles.bar, { paddingBottom: insets.bottom }]}>
      {state.routes.map((route) => {
        // The route name is a plain string to the navigator. A route without an entry in `tabs`
        // passes this cast and then throws at the destructuring below.
        const name = route.name as TabName;
        const selected = route === open;
        const { label, testID, icon } = tabs[name];
        const color = theme[selected ? 'color-icon-primary' : 'color-text-default'];
        // Undefined leaves the count out of both the badge and the spoken label: with 3 unread the
        // label ends in ", 3", with 0 it is the bare text.
        const count = name === 'SendBirdStack' && unread > 0 ? unread : undefined;
        return (
          <Button
            key={name}
            type="opacity"
            role="tab"
            aria-selected={selected}
            accessibilityLabel={[translate('app', label), count].filter(Boolean).join(', ')}
            testID={testID}
            style={styles.tab}
            onPress={() => press(name)}
          >
            <View>
              <Image
                source={pictures[selected ? (`${icon}Selected` as const) : icon]}
                resizeMode="contain"
                style={styles.icon}
              />
              {count ? <Text style={styles.badge}>{count}</Text> : null}
            </View>
            <Text style={[styles.label, { color }]}>{translate('app', label)}</Text>
          </Button>
        );
      })}
    </View>
  );
}

/**
 * The badge's radius is half its height, so one digit sits in a circle of 14 by 14, and longer
 * counts stretch it into a pill.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: theme['color-border'],
    backgroundColor: theme['color-background-white'],
  },
  tab: {
    flex: 1,
    flexDirection: 'column',
    rowGap: 2,
    minHeight: 56,
    paddingVertical: 6,
    paddingHorizontal: 2,
  },
  icon: { width: 24, height: 24 },
  label: { ...fonts.medium, fontSize: 12, lineHeight: 15, textAlign: 'center' },
  badge: {
    ...fonts.medium,
    position: 'absolute',
    top: -5,
    end: -5,
    minWidth: 14,
    height: 14,
    borderRadius: 7,
    overflow: 'hidden',
    paddingHorizontal: 2,
    fontSize: 10,
    lineHeight: 14,
    textAlign: 'center',
    color: theme['color-text-inverse'],
    backgroundColor: theme['color-background-error'],
  },
});
