/*
 * Draws the arrow that leads out of a screen, with a visible label beside it if one is given. A
 * press runs the caller's `onPress` when there is one; otherwise it goes to the route in `to`, or
 * back one screen when no route is named.
 */
import { StyleSheet, Text } from 'react-native';

import { Button } from '@/components/base/button';
import { Icon } from '@/components/icon/icon';
import type { RouteName } from '@/navigation/routes/params';
import { useAppNavigation } from '@/navigation/routes/use-app-navigation';
import { theme } from '@/theme/theme';
import { typography } from '@/theme/typography';
import { translate } from '@/translations/translate';

interface Props {
  color?: string;
  /** A route without required parameters to go to; the screen before when absent. */
  to?: RouteName;
  /** Shown beside the arrow; "Back" for screen readers only when absent. */
  label?: string;
  onPress?: () => void;
}

export function BackButton({ color = theme['color-icon-inverse'], to, label, onPress }: Props) {
  const { navigate, goBack } = useAppNavigation();
  // The cast only satisfies the type of `navigate`; at run time the route is whatever `to` holds.
  // No parameters go with it, which is why `to` must be a route that needs none.
  const leave = () => (to ? navigate(to as 'HomeScreen') : goBack());
  return (
    <Button
      borderless
      leaves
      accessibilityLabel={label ?? translate('stacks', 'back')}
      testID="header-back"
      style={styles.button}
      onPress={onPress ?? leave}
    >
      <Icon name="arrow-left" color={color} />
      {label ? <Text style={[typography.subheadDefault, { color }]}>{label}</Text> : null}
    </Button>
  );
}

const styles = StyleSheet.create({
  button: { minWidth: 44, paddingHorizontal: 10, columnGap: 8, flexShrink: 1 },
});
