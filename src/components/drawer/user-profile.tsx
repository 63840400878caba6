/*
 * Draws the host's avatar, name, email and phone as one pressable block. It works from its props
 * alone, and the only thing it looks up itself is the screen's top inset.
 */
import { Image, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';

import { Button } from '@/components/base/button';
import { useInsets } from '@/components/screen/use-insets';
import { validateEmail } from '@/core/session/validators';
import type { HostUser } from '@/core/user/types';
import { theme } from '@/theme/theme';
import { typography } from '@/theme/typography';

interface Props extends Pick<HostUser, 'avatar_url' | 'name' | 'email' | 'phone'> {
  onPress?: () => void;
  /**
   * Applied after the block's own styles, so that a caller can replace even the top padding.
   */
  style?: StyleProp<ViewStyle>;
}

/** The host at the top of the side drawer. */
export function UserProfile({ avatar_url, name, email = '', phone, onPress, style }: Props) {
  // Keeps the content below the screen's upper edge while the background reaches up to it: an
  // inset of 24 gives a padding of 44. An email is drawn only if it passes validateEmail, and a
  // missing one counts as an empty text. Without an avatar the image has no source, and its
  // background shows as a plain circle.
  const { top } = useInsets();
  return (
    <Button
      accessibilityLabel={name}
      testID="drawer-profile"
      style={[styles.profile, { paddingTop: top + 20 }, style]}
      onPress={onPress}
    >
      <Image source={avatar_url ? { uri: avatar_url } : undefined} style={styles.avatar} />
      <View style={styles.texts}>
        <Text style={typography.subheadInverse}>{name}</Text>
        {validateEmail(email) ? (
          <Text selectable style={[typography.body2Inverse, styles.detail]}>
            {email}
          </Text>
        ) : null}
        <Text selectable style={[typography.body2Inverse, styles.detail]}>
          {phone}
        </Text>
      </View>
    </Button>
  );
}

const styles = StyleSheet.create({
  profile: {
    columnGap: 16,
    paddingHorizontal: 20,
    paddingBottom: 20,
    backgroundColor: theme['color-background-titlebar'],
  },
  avatar: {
    width: 64,
    height: 64,
    borderRadius: 32,
    backgroundColor: theme['color-background-inactive'],
  },
  texts: { flex: 1 },
  detail: { opacity: 0.8 },
});
