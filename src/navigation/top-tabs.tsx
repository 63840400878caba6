/*
 * Builds a navigator with tabs on top from a table that the caller passes. Each key of the table
 * names a route and also picks its component from `screens`, while the entry gives the title and
 * what a press reports. What `useOwnParams` returns goes to each tab as its initial params, and
 * `look` chooses one of two colour sets.
 */
import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';

import { track } from '@/core/analytics/analytics';
import { fonts } from '@/theme/fonts';
import { theme } from '@/theme/theme';

import type { NavigatorName } from './routes/mounts';
import { screens } from './screens';
import { useOwnParams, type RoutesOf } from './stack';

interface TopTab {
  /**
   * A function, so the text is looked up when the navigator renders and not when the table is
   * made.
   */
  label: () => string;
  /** The activity that a press on the tab reports. */
  activity?: string;
}

const TopTabs = createMaterialTopTabNavigator();

/**
 * In `dark` the active and inactive labels share one colour, so only the indicator line marks the
 * open tab.
 */
const looks = {
  dark: {
    background: theme['color-background-titlebar'],
    active: theme['color-text-inverse'],
    inactive: theme['color-text-inverse'],
    indicator: theme['color-background-white'],
  },
  light: {
    background: theme['color-background-white'],
    active: theme['color-text-primary'],
    inactive: theme['color-text-secondary'],
    indicator: theme['color-background-primary'],
  },
};

interface Props<Name extends NavigatorName> {
  /**
   * Each route is optional, so a caller may show only some of a navigator's screens. The order of
   * the keys is the order of the tabs.
   */
  tabs: { [Route in RoutesOf<Name>]?: TopTab };
  look?: keyof typeof looks;
}

/** Tabs above their screens, which a swipe changes too. What they are opened with, each screen gets. */
export function RouteTopTabs<Name extends NavigatorName>({ tabs, look = 'dark' }: Props<Name>) {
  const params = useOwnParams();
  const { background, active, inactive, indicator } = looks[look];
  // `lazy` puts off rendering a screen until its tab is first opened, so effects in the other
  // screens don't run at the start.
  return (
    <TopTabs.Navigator
      keyboardDismissMode="auto"
      screenOptions={{
        lazy: true,
        tabBarStyle: { backgroundColor: background },
        tabBarIndicatorStyle: { backgroundColor: indicator },
        tabBarActiveTintColor: active,
        tabBarInactiveTintColor: inactive,
        tabBarLabelStyle: { ...fonts.semiBold, fontSize: 14, textTransform: 'none' },
      }}
    >
      {Object.entries<TopTab>(tabs as Record<string, TopTab>).map(
        ([route, { label, activity }]) => (
          <TopTabs.Screen
            key={route}
            name={route}
            component={(screens as Record<string, React.ComponentType>)[route]}
            initialParams={params}
            options={{ title: label() }}
            listeners={{
              // A swipe raises no `tabPress`, so only real presses are reported, and only for tabs
              // that name an activity.
              tabPress: () => activity && track('link_clicked', { activity }),
            }}
          />
        ),
      )}
    </TopTabs.Navigator>
  );
}
