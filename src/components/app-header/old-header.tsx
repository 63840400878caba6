/*
 * Draws the older bar with the menu button, a logo and, if the programme has it, a button to the
 * guests' chat. The programme type or the app's flavour decides the logo, and the chat button
 * reads its label and count straight from the store. The bar itself therefore needs nothing but
 * the programme type.
 */
import { StyleSheet, Text, View } from 'react-native';

import { Button } from '@/components/base/button';
import { MenuButton } from '@/components/header/menu-button';
import { TenantAssets } from '@/components/pictures/tenant-assets';
import { useInsets } from '@/components/screen/use-insets';
import { track } from '@/core/analytics/analytics';
import { bundleFlavor, tenantSettings } from '@/core/config/tenant-settings';
import { useAppSelector } from '@/core/store/hooks';
import { useAppNavigation } from '@/navigation/routes/use-app-navigation';
import { theme } from '@/theme/theme';
import { typography } from '@/theme/typography';

interface Props {
  /** The host's programme. */
  programType?: string;
}

/** The bar of the older home screen. */
export function OldHeader({ programType }: Props) {
  // Keeps the content below the status bar while the background fills the space behind it.
  const { top } = useInsets();
  // Either condition is enough. The result picks the picture and its size together: 140 by 40 for
  // the host logo, 133 by 30 for the white one, so the two choices must stay in step.
  const isHostApp = programType === 'whiteboard' || bundleFlavor.flavor === 'pelio';
  const Logo = isHostApp ? TenantAssets.LogoVelmoraHostOld : TenantAssets.LogoWhite;
  return (
    <View style={[styles.bar, { paddingTop: top }]}>
      <View>
        <MenuButton testID="header-home-menu" />
        <View style={styles.dot} />
      </View>
      <Logo
        resizeMode="contain"
        aria-label={tenantSettings.PRODUCT_NAME}
        style={isHostApp ? styles.hostLogo : styles.logo}
      />
      <View style={styles.space} />
      <GuestChat />
    </View>
  );
}

/** The way to the guests' messages, where the programme has them. */
function GuestChat() {
  const { navigate } = useAppNavigation();
  // The default covers a count that is undefined; together with the check for more than 0 it keeps
  // the badge away when there is nothing unread.
  const {
    chatEnabled,
    chatLabel,
    unreadCount = 0,
  } = useAppSelector((state) => state.ProgramDetails);
  // Placed after the hooks, so that their order stays the same when the chat is switched on while
  // the header is mounted.
  if (!chatEnabled) return null;

  // Opens the list of conversations inside the chat stack, not a single conversation.
  const open = () => {
    track('link_clicked', { activity: 'Chat_from_Global_Header' });
    navigate('SendBirdStack', { screen: 'GroupChannelList' });
  };
  return (
    <Button onPress={open} style={styles.chat}>
      <TenantAssets.chatWithGuest width={20} height={20} />
      <Text style={[typography.captionDefault, styles.chatLabel]}>{chatLabel}</Text>
      {unreadCount > 0 && (
        <View style={styles.badge}>
          <Text style={[typography.captionInverse, styles.count]}>{unreadCount}</Text>
        </View>
      )}
    </Button>
  );
}

/**
 * The red dot lies over the menu button, and `pointerEvents: 'none'` lets a press on it go through
 * to that button. The chat badge sits 4 outside its button's corner and grows from a width of 20
 * with longer counts.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 56,
    paddingHorizontal: 8,
    backgroundColor: theme['color-background-titlebar'],
  },
  dot: {
    position: 'absolute',
    top: 10,
    end: 6,
    width: 7,
    height: 7,
    borderRadius: 4,
    backgroundColor: theme['color-background-error'],
    pointerEvents: 'none',
  },
  hostLogo: { flexShrink: 1, width: 140, height: 40, marginStart: 8 },
  logo: { flexShrink: 1, width: 133, height: 30, marginStart: 8 },
  space: { flex: 1 },
  chat: {
    flexShrink: 1,
    gap: 6,
    paddingHorizontal: 12,
    borderRadius: 22,
    backgroundColor: theme['color-background-white'],
  },
  chatLabel: { flexShrink: 1 },
  badge: {
    position: 'absolute',
    top: -4,
    end: -4,
    minWidth: 20,
    height: 20,
    paddingHorizontal: 4,
    borderRadius: 10,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme['color-background-error'],
  },
  count: { letterSpacing: 0 },
});
