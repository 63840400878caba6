/*
 * Draws an alert as a card with a text, an optional icon and one button. The press is reported
 * first and then opens the checklist screen with the alert's metadata. An icon address with plain
 * http is rewritten to https unless it points to localhost.
 */
import { Image, StyleSheet, Text, View } from 'react-native';

import { Button } from '@/components/base/button';
import { Card } from '@/components/card/card';
import { useColumnWidth } from '@/components/screen/use-column-width';
import { track } from '@/core/analytics/analytics';
import type { ChecklistAlert } from '@/core/home/alert-types';
import { useAppNavigation } from '@/navigation/routes/use-app-navigation';
import { typography } from '@/theme/typography';

const CAR_READY = '16';

/** Some addresses are old; only a sandbox on this machine has no other. */
const overHttps = (address: string) => address.replace(/^http:\/\/(?!localhost)/, 'https://');

/** Asks for the checklist of a trip. */
export function AlertChecklist({ text, action_text, icon_url, metadata = {} }: ChecklistAlert) {
  const { navigate } = useAppNavigation();
  // A column of 360 gives a card of 328.
  const width = useColumnWidth() - 32;

  function press() {
    // Compared as text, so 16 and "16" count alike. Any other type, or none at all, is reported as
    // `bookingend`.
    const kind = String(metadata.checklist_type) === CAR_READY ? 'carready' : 'bookingend';
    track('link_clicked', { activity: `${kind}_alert_checklist` });
    // `listing_id` comes after the spread on purpose: the confirmation key replaces a listing id
    // that the metadata may carry.
    navigate('ChecklistScreen', {
      checklistParams: { ...metadata, listing_id: metadata.confirmation_key },
    });
  }
  return (
    <Card style={[styles.card, { width }]}>
      <View style={styles.row}>
        {icon_url ? (
          <Image source={{ uri: overHttps(icon_url) }} style={styles.icon} resizeMode="contain" />
        ) : null}
        <Text style={[typography.body2Default, styles.text]}>{text}</Text>
      </View>
      <Button title={action_text} onPress={press} look="primary" style={styles.button} />
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: 16, padding: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  icon: { width: 36, height: 36 },
  text: { flex: 1 },
  button: { minHeight: 48, padding: 12, marginTop: 'auto' },
});
