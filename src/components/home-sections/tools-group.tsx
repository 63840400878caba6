/*
 * Draws a sideways-scrolling strip of tool tiles from the home section's data and decides what a
 * press on one does. A press is reported first and then takes one of three ways: it asks for the
 * way to the car, hands the tool's page to the parent, or hands over the lock page together with a
 * command. The selected car comes from the store, while the busy state comes from the hook that
 * looks for the car.
 */
import { Image, ScrollView, StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { Wheel } from '@/components/base/wheel';
import { selectCurrentCar } from '@/core/cars/current-car';
import { lockCommand } from '@/core/cars/lock-command';
import { reportOnHome } from '@/core/home/report';
import type { HomeSections, HomeTool } from '@/core/home/types';
import { useAppSelector } from '@/core/store/hooks';
import type { HomeRouteRequest } from '@/navigation/routes/home-page-codes';
import { theme } from '@/theme/theme';
import { typography } from '@/theme/typography';

import { useNavigateToCar } from './use-navigate-to-car';

interface Props {
  /**
   * Without a section the strip is still drawn, only with no tiles in it.
   */
  sectionData?: HomeSections['action_tools'];
  handleNavigationChange: (request: HomeRouteRequest) => void;
}

/**
 * Compared strictly and as text: a number 64 would not match and would be handed on as a plain
 * page without a command.
 */
const LOCK_SCREEN = '64';

/** What a host does most often, a tap away. */
export function ToolsGroup({ sectionData, handleNavigationChange }: Props) {
  const car = useAppSelector(selectCurrentCar);
  const { navigateToCar, isAsking } = useNavigateToCar();

  function press({ title, action: { type, target } }: HomeTool) {
    // A tool without a target is reported as "quick_action_click_", one with target "64" as
    // "quick_action_click_64".
    reportOnHome(
      { activity: `quick_action_click_${target ?? ''}`, title },
      { category_id: 'quick_action', activity: 'click', values: target, title },
    );
    // Comes before the look at the target, so for such a tool the target matters only to the
    // report.
    if (type === 'navigate_to_car') return void navigateToCar();
    if (target !== LOCK_SCREEN) return handleNavigationChange({ app_page: target });
    // An empty result ends the press here: it has been reported, but no page opens.
    const action = lockCommand(title, car);
    if (action) handleNavigationChange({ app_page: target, action });
  }
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.row}
    >
      {sectionData?.items.map((tool, index) => {
        const { icon, title, tag, action } = tool;
        // The hook has one flag for the whole strip, so each tile of this type shows the wheel
        // while the others stay as they are.
        const isBusy = isAsking && action.type === 'navigate_to_car';
        return (
          <TouchableOpacity
            key={index}
            accessibilityRole="button"
            aria-busy={isBusy}
            activeOpacity={0.6}
            onPress={() => press(tool)}
            style={styles.tile}
          >
            <View>
              <Image source={{ uri: icon }} style={styles.icon} resizeMode="contain" />
              {isBusy && (
                <View style={styles.busy}>
                  <Wheel />
                </View>
              )}
            </View>
            <Text style={[typography.captionDefault, styles.title]}>{title}</Text>
            {tag?.text ? (
              <Text
                style={[typography.captionInverse, styles.tag, { backgroundColor: tag.bg_color }]}
              >
                {tag.text}
              </Text>
            ) : null}
          </TouchableOpacity>
        );
      })}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  row: { flexGrow: 1, gap: 4, paddingHorizontal: 12 },
  tile: { width: 84, minHeight: 96, alignItems: 'center', gap: 4, paddingHorizontal: 2 },
  icon: { width: 56, height: 56 },
  busy: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
    backgroundColor: 'rgba(255, 255, 255, .8)',
  },
  title: { textAlign: 'center', letterSpacing: 0 },
  tag: {
    paddingHorizontal: 8,
    borderRadius: 8,
    overflow: 'hidden',
    fontWeight: '500',
    backgroundColor: theme['color-background-primary'],
  },
});
