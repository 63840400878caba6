import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { MenuButton } from '@/components/header/menu-button';
import { tenantSettings } from '@/core/config/tenant-settings';
import { theme } from '@/theme/theme';
import { typography } from '@/theme/typography';

/** The door to the side drawer, until the dashboard stands here. */
export function HomeScreen() {
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.page, { paddingTop: top }]}>
      <View style={styles.header}>
        <MenuButton testID="header-home-menu" color={theme['color-background-titlebar']} />
        <Text role="heading" style={typography.subheadDefault}>
          {tenantSettings.PRODUCT_NAME}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: theme['color-background-white'] },
  header: { flexDirection: 'row', alignItems: 'center', minHeight: 56 },
});
