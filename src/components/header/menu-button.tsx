/*
 * A borderless icon button that reports its press and then toggles the side drawer, so the same
 * button serves for opening and closing.
 */
import { Button } from '@/components/base/button';
import { Icon } from '@/components/icon/icon';
import { track } from '@/core/analytics/analytics';
import { useAppNavigation } from '@/navigation/routes/use-app-navigation';
import { theme } from '@/theme/theme';
import { translate } from '@/translations/translate';

interface Props {
  testID: string;
  color?: string;
  size?: number;
  /** What a press reports beside the event of every menu button. */
  report?: () => void;
}

/** Opens and closes the side drawer. */
export function MenuButton({
  testID,
  color = theme['color-icon-inverse'],
  size = 30,
  report,
}: Props) {
  const { toggleDrawer } = useAppNavigation();
  return (
    <Button
      borderless
      accessibilityLabel={translate('own', 'menu')}
      testID={testID}
      style={{ minWidth: 44, padding: 8 }}
      onPress={() => {
        track('link_clicked', { activity: 'hamburger_click' });
        // Runs synchronously between the shared event and the drawer, so a caller's report should
        // be quick and must not throw: an exception here would keep the drawer from moving.
        report?.();
        toggleDrawer();
      }}
    >
      <Icon name="menu" size={size} color={color} />
    </Button>
  );
}
