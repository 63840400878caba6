import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/base/button';
import { app } from '@/platform/app';
import { theme } from '@/theme/theme';

/** Opens the app's page in the system's settings, where a refusal can be taken back. */
export const SettingsButton = ({ title }: { title: string }) => (
  <View style={styles.row}>
    <Button title={title} textStyle={styles.text} onPress={() => void app.openSettings()} />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center' },
  text: { color: theme['color-text-primary'], fontSize: 12 },
});
